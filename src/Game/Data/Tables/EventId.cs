namespace Tormalyn;

/// <summary>Constants for some of the ids in <see cref="EventData"/>.</summary>
public static class EventId
{
    public const int QuestScroll = 22;
}
