/*
 * Turns the chosen datum of the alliance in AllianceId into text whenever the base class asks for
 * it. Names, tag and description pass through ForeignText.Clean before they are shown.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows one datum of an alliance.</summary>
public sealed class UiAllianceValue : UiAllianceValueBase
{
    /// <summary>
    /// Only the two general limits get here with an id of -1, and they then use the startup data
    /// instead of the alliance provider. The rally limit is shown as one more than the number
    /// supplied: 4 becomes 5. Types that belong to a member give an empty text.
    /// </summary>
    protected override void OnUpdateContent(IAllianceDataProvider provider) => SetText(m_dataType switch
    {
        DataType.Name => ForeignText.Clean(provider.GetAllianceName(AllianceId)),
        DataType.MemberCount => UiTextTools.FormatNumberValue(provider.GetAllianceMembersCount(AllianceId)),
        DataType.Tag => ForeignText.Clean(provider.GetAllianceTag(AllianceId)),
        DataType.Power => UiTextTools.FormatValueWithDigitGrouping(provider.GetAlliancePower(AllianceId), asIncrement: false),
        DataType.LeaderName => ForeignText.Clean(provider.GetAllianceOwnerName(AllianceId)),
        DataType.Description => ForeignText.Clean(provider.GetAllianceDescription(AllianceId)),
        DataType.MaxMemberCount => UiTextTools.FormatNumberValue(
            AllianceId == -1 ? Data.StartupDataModel.GetMaximumAllianceMembers() : provider.GetAllianceMembersMaximum(AllianceId)),
        DataType.MaxRallyParticipants => UiTextTools.FormatNumberValue(1 +
            (AllianceId == -1 ? Data.StartupDataModel.GetMaxRallyParticipantCount() : provider.GetMaxRallyParticipantSlotCount())),
        DataType.MembersOfMaxMembers => FormatMembers(provider.GetAllianceMembersCount(AllianceId), provider.GetAllianceMembersMaximum(AllianceId)),
        _ => "",
    });

    /// <summary>
    /// Without a usable maximum the count stands alone: 12 with a maximum of 0 is shown as 12 only.
    /// </summary>
    static string FormatMembers(int count, int maximum) => maximum < 1 ? UiTextTools.FormatNumberValue(count) : UiTextTools.FormatXofY(count, maximum);
}
