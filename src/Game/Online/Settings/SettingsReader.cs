using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Tormalyn;

/// <summary>
/// Reads the settings document from the server and checks it. If any value would break the game, the whole document is
/// refused.
/// </summary>
static class SettingsReader
{
    const int maxItemSlots = 1000, maxRewardAmount = 10_000, maxBonusFactor = 100;
    const int hoursPerYear = 365 * 24, minutesPerYear = hoursPerYear * 60;
    const int maxLoggedLength = 200;

    /// <summary>Returns null and logs an error if the document can't be used.</summary>
    public static GameServerSettings? Read(string json)
    {
        string? problem;
        try
        {
            var document = JsonNode.Parse(json);
            RemoveNulls(document);
            var settings = document.Deserialize(ServerSettingsJsonContext.Default.GameServerSettings);
            if (settings?.BundleOffer is { } bundle) CompleteBundle(bundle);

            problem = settings is null ? "The document is empty." : FindProblem(settings);
            if (problem is null) return settings;
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException or InvalidOperationException)
        {
            problem = exception.Message;
        }

        string excerpt = json[..Math.Min(json.Length, maxLoggedLength)].ReplaceLineEndings(" ");
        Log.Error($"[Server] Exiting download routine. JSON Validation failed ERROR ({problem}). DATA ({excerpt}): ");
        return null;
    }

    /// <summary>Removes all null values, so that the game uses the default values instead.</summary>
    static void RemoveNulls(JsonNode? node)
    {
        if (node is JsonArray items)
        {
            items.RemoveAll(static item => item is null);
            foreach (var item in items) RemoveNulls(item);
        }
        else if (node is JsonObject fields)
        {
            foreach (var (key, value) in fields.ToArray())
            {
                if (value is null) fields.Remove(key);
                else RemoveNulls(value);
            }
        }
    }

    /// <summary>Sets the types of the bundle, because the document may contain those of a built-in bundle.</summary>
    static void CompleteBundle(BundleDef bundle)
    {
        bundle.name ??= "";
        bundle.desc ??= "";
        bundle.serverStartTime ??= "";
        bundle.type = BundleType.Server;
        bundle.timingType = BundleTimingType.Time;
    }

    static string? FindProblem(GameServerSettings settings)
    {
        if (settings.Platforms.Count == 0) return "The document contains no platforms.";

        var misc = settings.Misc;
        if (misc.maxAmountOfUseableItemSlots is < 0 or > maxItemSlots) return "The item slot count is out of range.";
        if (misc.crusadeHourRequirement is < 0 or > hoursPerYear) return "The time between quests is out of range.";
        if (misc.freeLootChestMinutesWait is < 0 or > minutesPerYear) return "The time between chests is out of range.";

        if (settings.BundleOffer is { } bundle)
        {
            const int noOffer = -1;
            int offerId = bundle.storeItemId;
            if (offerId != noOffer && !IsBundleOffer(offerId)) return $"The offer {offerId} is not a bundle.";
            if (!HasValidAmounts(bundle)) return "An amount in the bundle is out of range.";
        }

        if (settings.Sales.Exists(static sale => sale.Amount is < 0 or > maxBonusFactor))
        {
            return "The amount of a sale is out of range.";
        }

        if (settings.Promos.Exists(IsInvalidPromo)) return "The value of a promotion is out of range.";
        if (!settings.Dungeon.Items.TrueForAll(IsGear)) return "The prize of a dungeon is not a piece of gear.";

        var boxes = settings.BonusBoxSettings;
        bool hasKnownRewards = HasKnownRewards(boxes.miniDef) && HasKnownRewards(boxes.megaDef);
        return hasKnownRewards ? null : "A bonus box contains an unknown reward.";
    }

    static bool IsBundleOffer(int offerId) =>
        Game.Data.storeItems.storeItemData.ElementAtOrDefault(offerId) is { type: StorePurchaseType.Bundle };

    /// <summary>
    /// Checks the amounts in a bundle. Currencies have no upper limit here, because the game limits them when they are
    /// given to the hero.
    /// </summary>
    static bool HasValidAmounts(BundleDef bundle)
    {
        int[] currencies = [bundle.gold, bundle.epicCoins, bundle.petOrbs, bundle.challengeTickets, bundle.perkPoints];
        int[] otherAmounts =
        [
            bundle.skillPoints, bundle.commonRunes, bundle.epicRunes, .. bundle.UseItemAmounts ?? [],
        ];
        return currencies.All(static amount => amount >= 0)
            && otherAmounts.All(static amount => amount is >= 0 and <= maxRewardAmount);
    }

    static bool IsInvalidPromo(GamePromo promo)
    {
        bool removesAllHealth = promo is { Attribute: E.Attribs.MaxHP, Value: 0 };
        return promo.Value is < 0 or > maxBonusFactor || removesAllHealth;
    }

    static bool IsGear(int id) => Array.Exists(Game.GearM.gearData.gearData, gear => gear.id == id);

    static bool HasKnownRewards(BonusBoxDef box) => box.rewards.All(static reward => Enum.IsDefined(reward.itemType));
}

/// <summary>
/// Generates the code that reads the settings document when the game is built, so that the game starts faster.
/// </summary>
[JsonSourceGenerationOptions(
    IncludeFields = true,
    GenerationMode = JsonSourceGenerationMode.Metadata,
    Converters = [typeof(ServerSettingsDateConverter)])]
[JsonSerializable(typeof(GameServerSettings))]
partial class ServerSettingsJsonContext : JsonSerializerContext;

/// <summary>
/// Reads and writes the dates in the settings document. Invalid dates become the earliest possible date.
/// </summary>
sealed class ServerSettingsDateConverter : JsonConverter<DateTime>
{
    public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        Invariant.TryParseDate(reader.GetString(), out var date) ? date : default;

    public override void Write(Utf8JsonWriter writer, DateTime date, JsonSerializerOptions options) =>
        writer.WriteStringValue(Invariant.Format(date));
}
