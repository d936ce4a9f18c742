/*
 * Reads one member of the player's current alliance by list index and turns the chosen datum into
 * text. The base class calls OnUpdateContent once an alliance id is set, but that id only opens
 * the gate: the provider is asked by index alone. Data types that do not concern a member give an
 * empty text.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows one datum of a member of the player's alliance.</summary>
public sealed class UiAllianceMemberValue : UiAllianceValueBase
{
    /// <summary>The member's index in the loaded member list.</summary>
    [Authored] public int m_playerIndex = -1;

    protected override void OnUpdateContent(IAllianceDataProvider provider) => SetText(m_dataType switch
    {
        DataType.Name => ForeignText.Clean(provider.GetCurrentAllianceMemberName(m_playerIndex)),
        DataType.Power => UiTextTools.FormatValueWithDigitGrouping(provider.GetCurrentAllianceMemberPower(m_playerIndex), asIncrement: false),
        DataType.MemberRole => GetRole(provider, provider.GetCurrentAllianceMemberId(m_playerIndex)),
        DataType.Rank => UiTextTools.GetAllianceRank(provider.GetCurrentAllianceMemberRank(m_playerIndex)),
        DataType.VipLevel => UiTextTools.FormatVipLevel(provider.GetCurrentAllianceMemberVipLevel(m_playerIndex)),
        _ => "",
    });

    /// <summary>
    /// The leader is tested first, so a player who leads the alliance sees the leader's label and
    /// not the one for "you". Other members get an empty text.
    /// </summary>
    static string GetRole(IAllianceDataProvider provider, int playerId) =>
        playerId == provider.GetCurrentAllianceOwnerId() ? $"({UiTextTools.Localize("base.alliances.member_role_leader")})"
        : playerId == Data.PlayerDataProvider.GetId() ? $"({UiTextTools.Localize("base.alliances.member_role_you")})"
        : "";
}
