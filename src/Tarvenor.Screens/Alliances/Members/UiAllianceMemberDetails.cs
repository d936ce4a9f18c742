/*
 * Shows the member selected in m_list as a card with buttons for mail and kicking. MemberSelected
 * or new alliance data marks the card dirty or updates it, and UpdateContent then asks the list
 * for the index and the provider for the member. The card stores neither, so both buttons can
 * delegate to the list, which acts on the same selection.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// The member who is selected in the list, and what the player may do with him.
public sealed class UiAllianceMemberDetails : UiServerDrivenView
{
    // STAND-IN(alliances): profile, visit, goods, reinforcements, ranks and leadership.
    [Authored] public UiAllianceMembersList m_list;
    [Authored] public SceneObject m_content;
    [Authored] public FacePart m_face;
    [Authored] public Text m_name, m_rank;
    [Authored] public StatPart m_power, m_palace, m_vip;
    [Authored] public UiButton m_btMail, m_btKick;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // An index in the member list, already translated from the sorted row, as the provider's
        // methods expect. It is -1 without a selected row.
        int index = m_list.GetSelectedMemberIndex();
        var provider = Data.AllianceDataProvider;
        var member = provider.GetMember(index);
        m_content.SetActive(member.m_id != -1);
        // The id -1 marks a member who isn't there or isn't loaded; the content is already hidden.
        if (member.m_id == -1) return;
        bool isPlayer = member.m_id == Data.PlayerDataProvider.GetId();
        m_face.Show($"avatar_{member.m_avatar}", Theme.Of(isPlayer ? Relation.Own : Relation.Ally), member.m_palaceLevel);
        m_name.Value = ForeignText.Clean(member.m_name);
        m_rank.Value = UiTextTools.GetAllianceRank(member.m_rank);
        m_power.Show(UiTextTools.FormatValueWithDigitGrouping(member.m_power, asIncrement: false));
        m_palace.Show(UiTextTools.FormatNumberValue(member.m_palaceLevel));
        m_vip.Show(UiTextTools.FormatVipLevel(member.m_vipLevel));
        m_btMail.SceneObject.SetActive(!isPlayer);
        // The provider decides by rank and member, so the button can be missing for some members
        // only.
        m_btKick.SceneObject.SetActive(provider.HasPermission(UiAlliancePermission.Kick, index, provider.GetAllianceId()));
    }

    protected override void OnWake()
    {
        base.OnWake();
        // The index in the event is ignored, since UpdateContent asks the list for it.
        m_list.MemberSelected += _ => NotifyDirty();
        m_btMail.SetClickCallback(_ => m_list.MailToMember());
        m_btKick.SetClickCallback(_ => m_list.KickMember());
        UpdateEventType(UiLogicEventType.AllianceMemberData | UiLogicEventType.AllianceData);
    }
}
