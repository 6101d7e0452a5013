namespace Tormalyn;

/// The finds of `EventData` that the rules speak of.
public static class EventId
{
    public const int QuestScroll = 22;
}
