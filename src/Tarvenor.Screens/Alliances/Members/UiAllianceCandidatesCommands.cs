/*
 * Shows the application selected in the list and lets the player answer it or write to the
 * applicant. The list's events set or clear m_selectedDataData and mark the view dirty, and
 * UpdateContent alone then fills or hides the card. Accept and decline go through AllianceOrders,
 * while mail passes the name on through SelectionModel.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>The selected application, with the buttons to accept and decline it.</summary>
public sealed class UiAllianceCandidatesCommands : UiServerDrivenView
{
    [Authored] public UiAllianceInfoMemberListBase m_list;
    [Authored] public SceneObject m_content;
    [Authored] public FacePart m_face;
    [Authored] public Text m_name;
    [Authored] public StatPart m_power, m_vip;
    [Authored] public UiButton m_btAcceptApplicant, m_btDeclineApplicant, m_btMailApplicant;

    /// <summary>
    /// Null means that nothing is selected: the content is hidden and the button handlers return
    /// false.
    /// </summary>
    IAlliancePlayerData? m_selectedDataData;

    [Inject] public AllianceOrders Orders { get; set; }
    [Inject] public AllianceApplicationAcceptedSignal ApplicationAcceptedSignal { get; set; }

    public void SetMemberIndex(IAlliancePlayerData candidate)
    {
        m_selectedDataData = candidate;
        NotifyDirty();
    }

    public void ClearSelectedEntry()
    {
        m_selectedDataData = null;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_content.SetActive(m_selectedDataData != null);
        if (m_selectedDataData is not { } candidate) return;
        m_face.Show($"avatar_{candidate.Avatar}", Theme.Of(Relation.Neutral));
        // Only the shown name goes through ForeignText; the mail recipient and the accepted signal
        // get the name as it is in the data.
        m_name.Value = ForeignText.Clean(candidate.Name);
        m_power.Show(UiTextTools.FormatValueWithDigitGrouping(candidate.Power, asIncrement: false));
        m_vip.Show(UiTextTools.FormatVipLevel(candidate.VipLevel));
        // Both buttons share the key of this application, so they are tied to the same order. The
        // key is set on each update because the selected id changes.
        m_btAcceptApplicant.SetOrder(AllianceOrders.KeyOfRequest(candidate.Id));
        m_btDeclineApplicant.SetOrder(AllianceOrders.KeyOfRequest(candidate.Id));
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceMemberData);
        m_list.m_onSelectionChanged += SetMemberIndex;
        m_list.m_onSelectionCleared += ClearSelectedEntry;
        m_btAcceptApplicant.SetClickCallback(_ => Answer(accept: true));
        m_btDeclineApplicant.SetClickCallback(_ => Answer(accept: false));
        m_btMailApplicant.SetClickCallback(OnBtMail);
    }

    /// <summary>The server's answer removes the application from the list.</summary>
    bool Answer(bool accept)
    {
        // Id and name are taken now, as the selection may have changed or been cleared by the time
        // the answer arrives.
        if (m_selectedDataData is not { Id: var id, Name: var name }) return false;
        return Orders.AnswerRequest(id, accept, done: () =>
        {
            if (accept) ApplicationAcceptedSignal.Dispatch(name);
        });
    }

    bool OnBtMail(UiButton button)
    {
        if (m_selectedDataData is not { } candidate) return false;
        // Both selections have to be set before the dialog opens, since the call itself passes no
        // recipient.
        SelectionModel.SelectedAllianceSubScreen = AllianceSubScreenType.AllianceMembers;
        SelectionModel.SelectedMailRecipient = candidate.Name;
        return DialogType.CreateMail.OpenDialog(closeOthers: true);
    }
}
