/*
 * Makes the headline and the content of a notification from localized texts with placeholders such
 * as %PlayerName%. CreateHeadline and CreateContent differ only in the prefix that they give to
 * CreateText, which localizes the name of the notification type under it and hands the text to
 * FormatText. That fills the placeholders from s_values. The helpers at the end turn missing data
 * into null or 0, so that the entries of s_values need few checks of their own.
 */
using System.Globalization;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Hud.Banners;

/// <summary>The texts of notifications, for banners and reminders.</summary>
public sealed partial class UiNotification
{
    /// <summary>The placeholders and their values. A null value leaves the placeholder in the text.</summary>
    static readonly (string Placeholder, Func<Shr.NotificationPayload, string?> Value)[] s_values =
    [
        // Attacks on the throne are reported like those on buildings, but without a type.
        ("%AllianceBuildingType%", p => p.allianceBuildingType != 0
            ? UiTextTools.GetAllianceBuildingName((AllianceBuildingType)p.allianceBuildingType) : UiTextTools.Localize("base.setuparmy.target_throne")),
        ("%BuildingType%", p => UiEnumHelper.Convert(p.buildingType) is var type and not UiBuildingType.Invalid ? UiTextTools.GetBuildingName(type) : null),
        ("%BuildingLevel%", p => p.buildingLevel > 0 ? Number(p.buildingLevel) : null),
        ("%TroopType%", p => UiEnumHelper.Convert(p.troopId) is var troop and not UiTroopId.INVALID ? UiTextTools.GetTroopType(troop) : null),
        ("%TroopAmount%", p => Amount(p.troopAmount)),
        ("%CeremonyName%", p => Named(p.ceremonyName, UiTextTools.GetCeremonyName)),
        ("%PlayerName%", p => Named(p.playerInfo?.name, ForeignText.Clean)),
        ("%MarchTargetType%", p => p.marchId > 0 ? Data.AffairMarchDataProvider.GetDestinationName(p.marchId, rallyId: 0) : null),
        ("%GuardianName%", p => Named(p.guardianId, UiTextTools.GetGuardianName)),
        ("%Mission%", p => Named(p.missionId, GetMissionName)),
        ("%PositionX%", p => p.mapPosition == null ? null : Number(p.mapPosition.x)),
        ("%PositionY%", p => p.mapPosition == null ? null : Number(p.mapPosition.y)),
        ("%ItemCount%", p => p.lootItem is [var first, ..] ? UiTextTools.FormatResourceValue(first.amount) : null),
        ("%ItemName%", p => p.lootItem is [var first, ..] ? UiTextTools.GetItemName(first.type) : null),
        ("%ResourceType%", p => GetResource(p) is var type and not 0 ? UiTextTools.GetResourceTypeName(type) : null),
        ("%ResourceAmount%", p => Amount(p.resourceAmount)),
        ("%ChestAmount%", p => Amount(p.chestAmount)),
        ("%ChestType%", p => Named(p.chestType, UiTextTools.GetItemName)),
        ("%DivinePower%", p => Named(p.divinePowerId, UiTextTools.GetDivinePowerName)),
        ("%EventName%", p => Named(p.eventId, Data.ScheduledEventDataProvider.GetLocalizedEventName)),
        ("%EventStage%", p => p.eventStage < 0 ? null : Named(p.eventId, _ => Data.ScheduledEventDataProvider.GetLocalizedStageTabText(p.eventStage))),
    ];

    public static string CreateHeadline(Shr.NotificationPayload payload) => CreateText(payload, "enums.NotificationType");
    public static string CreateContent(Shr.NotificationPayload payload) => CreateText(payload, "base.notificationtexts");

    /// <summary>
    /// A value is worked out only if the text contains its placeholder, so no data is looked up for
    /// the others. "Level %BuildingLevel%" becomes "Level 3" for a buildingLevel of 3; for 0 the
    /// value is null and the text stays as it is.
    /// </summary>
    public static string FormatText(string format, Shr.NotificationPayload payload)
    {
        foreach (var (placeholder, value) in s_values)
            if (format.Contains(placeholder) && value(payload) is { } text) format = format.Replace(placeholder, text);
        return format;
    }

    /// <summary>
    /// The key is made with the name of the converted enum value, so renaming a member of
    /// UiNotificationType also changes which text is looked up.
    /// </summary>
    static string CreateText(Shr.NotificationPayload payload, string prefix) =>
        FormatText(UiTextTools.Localize(prefix, UiEnumHelper.Convert(payload.notificationType).ToString(), false), payload);

    /// <summary>
    /// The name function is not called for a null or empty id. The %EventStage% entry uses this
    /// only as a check that there is an event: its function ignores the id.
    /// </summary>
    static string? Named(string? id, Func<string, string?> name) => string.IsNullOrEmpty(id) ? null : name(id);
    static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
    /// <summary>
    /// Zero and less count as missing, so the placeholder stays in the text.
    /// </summary>
    static string? Amount(long amount) => amount > 0 ? UiTextTools.FormatResourceValue(amount) : null;
    /// <summary>
    /// A missing or unknown resource name gives 0, which the %ResourceType% entry turns into null.
    /// </summary>
    static UiResourceType GetResource(Shr.NotificationPayload payload) =>
        Enum.TryParse<Shr.ResourceName>(payload.resourceType, out var name) ? UiEnumHelper.Convert(name) : 0;
    /// <summary>
    /// A mission that the startup data does not contain has no name, and its placeholder stays.
    /// </summary>
    static string? GetMissionName(string id) =>
        Data.StartupDataModel.GetMissionData(id) is { } mission ? Data.MissionsDataProvider.GetMissionName(mission) : null;
}
