namespace Tormalyn;

/// <summary>Names for ids in <see cref="EventData"/>.</summary>
public static class EventId
{
    public const int QuestScroll = 22;
}
