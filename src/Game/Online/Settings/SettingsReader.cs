using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Tormalyn;

/// <summary>
/// Reads the settings document. It is foreign text: a null counts as left out, and what the game can't play by refuses
/// the whole.
/// </summary>
static class SettingsReader
{
    const int mostSlots = 1000, mostGoods = 10_000, hoursOfYear = 365 * 24, mostTimes = 100, longestQuote = 200;

    /// <summary>None, and one line in the log, when it can't be used.</summary>
    public static GameServerSettings? Read(string json)
    {
        string? flaw;
        try
        {
            var document = JsonNode.Parse(json);
            DropNulls(document);
            var settings = document.Deserialize(ServerSettingsJsonContext.Default.GameServerSettings);
            if (settings?.BundleOffer is { } offer)
            {
                (offer.name, offer.desc, offer.serverStartTime) = (offer.name ?? "", offer.desc ?? "", offer.serverStartTime ?? "");
                // Whatever it was copied from: it is none of the built-in ones, and has its own time.
                (offer.type, offer.timingType) = (BundleType.Server, BundleTimingType.Time);
            }
            flaw = settings is null ? "It is empty." : Flaw(settings);
            if (flaw is null) return settings;
        }
        catch (Exception fault) when (fault is JsonException or ArgumentException or InvalidOperationException)
        {
            flaw = fault.Message;
        }
        string quote = json[..Math.Min(json.Length, longestQuote)].ReplaceLineEndings(" ");
        Log.Error($"[Server] Exiting download routine. JSON Validation failed ERROR ({flaw}). DATA ({quote}): ");
        return null;
    }

    static void DropNulls(JsonNode? node)
    {
        if (node is JsonArray list)
        {
            list.RemoveAll(static entry => entry is null);
            foreach (var entry in list) DropNulls(entry);
        }
        if (node is not JsonObject record) return;
        foreach (var (key, value) in record.ToArray())
            if (value is null) record.Remove(key);
            else DropNulls(value);
    }

    static string? Flaw(GameServerSettings settings) => settings switch
    {
        { Platforms.Count: 0 } => "It names no platform.",
        { Misc.maxAmountOfUseableItemSlots: < 0 or > mostSlots } => "No bag has that many slots.",
        { Misc.crusadeHourRequirement: < 0 or > hoursOfYear } => "Daily quests can't take that long.",
        { Misc.freeLootChestMinutesWait: < 0 or > hoursOfYear * 60 } => "The free chest can't take that long.",
        { BundleOffer.storeItemId: var id and not -1 } when !SellsPacks(id) => $"There is no offer {id} for packs.",
        { BundleOffer: { } pack } when !CanBeGiven(pack) => "An amount in the merchant's pack is out of all measure.",
        _ when settings.Sales.Exists(static sale => sale.Amount is < 0 or > mostTimes) => "A sale's bonus is out of all measure.",
        _ when settings.Promos.Exists(static promo => promo.Value is < 0 or > mostTimes
            || promo is { Attribute: E.Attribs.MaxHP, Value: 0 }) => "A promo's value is out of all measure.",
        _ when !settings.Dungeon.Items.TrueForAll(IsGear) => "A dungeon's prize is no gear.",
        _ when !IsKnown(settings.BonusBoxSettings.miniDef) || !IsKnown(settings.BonusBoxSettings.megaDef) =>
            "A box holds what there is not.",
        _ => null,
    };

    static bool SellsPacks(int offer) =>
        Game.Data.storeItems.storeItemData.ElementAtOrDefault(offer) is { type: StorePurchaseType.Bundle };

    /// <summary>How much there is of money the purses see to. All else is added to what the hero has.</summary>
    static bool CanBeGiven(BundleDef pack) =>
        new[] { pack.gold, pack.epicCoins, pack.petOrbs, pack.challengeTickets, pack.perkPoints }.All(static money => money >= 0)
        && new[] { pack.skillPoints, pack.commonRunes, pack.epicRunes }.Concat(pack.UseItemAmounts ?? [])
            .All(static amount => amount is >= 0 and <= mostGoods);

    static bool IsGear(int id) => Array.Exists(Game.GearM.gearData.gearData, gear => gear.id == id);
    static bool IsKnown(BonusBoxDef box) => box.rewards.All(static reward => Enum.IsDefined(reward.itemType));
}

/// <summary>How the settings document is read, worked out when the game is built and not each time it starts.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata, Converters = [typeof(ServerSettingsDateConverter)])]
[JsonSerializable(typeof(GameServerSettings))]
partial class ServerSettingsJsonContext : JsonSerializerContext;

/// <summary>Dates as the document writes them. A text that is no date counts as the earliest one.</summary>
sealed class ServerSettingsDateConverter : JsonConverter<DateTime>
{
    public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        Invariant.TryParseDate(reader.GetString(), out var date) ? date : default;

    public override void Write(Utf8JsonWriter writer, DateTime date, JsonSerializerOptions options) =>
        writer.WriteStringValue(Invariant.Format(date));
}
