namespace Tormalyn;

/// <summary>The finds of <see cref="EventData"/> that the rules speak of.</summary>
public static class EventId
{
    public const int QuestScroll = 22;
}
