/*
 * Stores the new term first, then hands the parameters to SetParamString.
 */
namespace Game;

public sealed partial class QVLocalizeWithParam
{
    public void SetParamStringWithTerm(string term, params QVParamValue[]? paramValues)
    {
        _term = term;
        SetParamString(paramValues);
    }
}
