using Engine;

namespace Game;

/// <summary>What customers say when they can't be served, and how often an emoji goes with it.</summary>
public sealed class QVStaticDataCustomerTalk : QVStaticDataBase
{
    public sealed class _QVCustomerTalkInfo
    {
        public DescriptorElement.QVCustomerTalkType TalkType { get; set; } = DescriptorElement.QVCustomerTalkType.None;
        public float EmojiShowPossibility { get; set; } = 1;
    }

    Dictionary<DescriptorElement.QVCustomerTalkType, _QVCustomerTalkInfo>? _customerTalkCache;

    public List<_QVCustomerTalkInfo> _customerTalkInfo { get; set; } = [];
    public List<_QVCustomerTalkInfo> _customerTalkForNoStock { get; set; } = [];

    /// <summary>Picks a line for the two random types; any other type is itself.</summary>
    public DescriptorElement.QVCustomerTalkType GetConvertedTalkType(DescriptorElement.QVCustomerTalkType talkType) => talkType switch
    {
        DescriptorElement.QVCustomerTalkType.NoIngredient_Random => _PickFrom(_customerTalkForNoStock),
        DescriptorElement.QVCustomerTalkType.NoAvailableCounter_Random => _PickFrom(_customerTalkInfo),
        _ => talkType,
    };

    static DescriptorElement.QVCustomerTalkType _PickFrom(List<_QVCustomerTalkInfo> lines) =>
        lines.Count == 0 ? DescriptorElement.QVCustomerTalkType.None : lines[RandomGenerator.Instance.GetRange(0, lines.Count)].TalkType;

    public Sprite? GetEmojiSpriteOf(DescriptorElement.QVCustomerTalkType talkType) => Icons.Of(talkType);

    public float GetEmojiShowPossibilityOf(DescriptorElement.QVCustomerTalkType talkType)
    {
        // The type with the number 0 stands for a random line and has none of its own.
        _customerTalkCache ??= _customerTalkInfo.By(KeyedBy.Last, line => line.TalkType);
        return _customerTalkCache.GetValueOrDefault(talkType)?.EmojiShowPossibility ?? 0;
    }
}
