/*
 * Makes a copy of each card row and of the phone, compares them with what the tables and texts
 * promise, and destroys the copies again. One list of gaps grows through both halves; without a
 * phone template it is returned with the gaps of the rows alone.
 */
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>A row without cards would quietly stay empty.</summary>
public static partial class ContentCheck
{
    static List<Gap> MissingInPhone()
    {
        var gaps = new List<Gap>();
        foreach (var rows in AppCardRows.All)
        {
            if (Templates.Copy(rows.Template) is not { } row)
            {
                gaps.Add(new(rows.Template, "no template"));
                continue;
            }
            // Several cards with the same empty field give equal gaps, of which one is enough.
            gaps.AddRange(EmptyFields(row, rows.Template).Distinct());
            int cards = row.GetAllBelow<AppCard>(inactive: true).Count;
            if (cards != rows.Cards) gaps.Add(new(rows.Template, $"{cards} cards of {rows.Cards}"));
            row.Destroy();
        }
        if (Templates.Copy(ObjectPoolManager._PathOf(Key.QVPfUIOrderApp)) is not { } phone) return gaps;
        foreach (var page in phone.GetAllBelow<QVPfUIOrderAppPageBase>(inactive: true))
        {
            string name = $"Phone, {page._tabpageType}";
            if (page._tabpageType == QVTabMenuItemType.None) gaps.Add(new(name, "a page without a tab type"));
            // Pages are grouped by tab type within one parent: types A, A and B give a single gap,
            // for 2 pages of A.
            foreach (var twins in page._tabPages.GroupBy(static child => child._tabpageType))
                if (twins.Count() > 1) gaps.Add(new(name, $"{twins.Count()} pages for {twins.Key}"));
            if (QVLocaleHandler.KeyOfMenuItemType(page._tabpageType) is not "" and var key && !GameTexts.All.ContainsKey(key)) gaps.Add(new(name, $"no text {key}"));
        }
        phone.Destroy();
        return gaps;
    }
}
