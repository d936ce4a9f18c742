using Tarvenor.Ui.Data.Mails;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Mails;

/// <summary>The mailbox: tabs for mails and reports. The box for mails of the game itself is opened from the menu, and has no tabs.</summary>
public sealed class UiMailDialog : UiServerDrivenView
{
    static readonly UiActionButtonType[] s_tabs = [UiActionButtonType.MailTabReports, UiActionButtonType.MailTabMessages, UiActionButtonType.MailNew];

    [Authored] public UiDialog m_dialog;
    [Authored] public UiMailList m_list;
    /// <summary>Covers the place of the bottom bar.</summary>
    [Authored] public SceneObject m_footVeil;
    /// <summary>Shown while no message is open.</summary>
    [Authored] public SceneObject m_chooseHint;

    [Inject] public UiExecuteBottomBarActionSignal ExecuteActionSignal { get; set; }

    /// <summary>Returns the mailbox of a tab, or null for another action.</summary>
    public static UiMailType? GetMailType(UiActionButtonType tab) => tab switch
    {
        UiActionButtonType.MailTabReports => UiMailType.FarmingReport,
        UiActionButtonType.MailTabMessages => UiMailType.Mail,
        UiActionButtonType.MailTabSystemMessages => UiMailType.SystemMail,
        _ => null,
    };

    /// <summary>System mails have no tabs.</summary>
    public static void SetActionButtons(UiDialog dialog, SceneObject footVeil)
    {
        bool isSystemMail = SelectionModel.SelectedMailScreen == UiMailType.SystemMail;
        dialog.HideBottomBar = isSystemMail;
        footVeil.SetActive(isSystemMail);
        if (!isSystemMail) dialog.SetActionButtons(s_tabs);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_chooseHint.SetActive(Data.GetMailBox(m_list.MailType).GetCount() > 0);
    }

    protected override void OnEnabled()
    {
        if (SelectionModel.SelectedMailScreen == UiMailType.Invalid) SelectionModel.SelectedMailScreen = UiMailType.Mail;
        SetActionButtons(m_dialog, m_footVeil);
        base.OnEnabled();
        m_list.FollowMailType();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_list.ClickCallback = OnEntrySelected;
        UpdateEventType(UiLogicEventType.MailData | UiLogicEventType.ReportData | UiLogicEventType.SystemMessagesData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ExecuteActionSignal.AddListener(OnExecuteAction);
    }

    protected override void RemoveListeners()
    {
        ExecuteActionSignal.RemoveListener(OnExecuteAction);
        base.RemoveListeners();
    }

    void OnExecuteAction(UiActionButtonType action)
    {
        if (GetMailType(action) is not { } type) return;
        m_list.MailType = type;
        NotifyDirty();
    }

    /// <summary>Does nothing for a row whose message is not loaded yet.</summary>
    static void OnEntrySelected(UiMailEntry.EntryData entry)
    {
        var box = Data.GetMailBox(entry.m_type);
        long id = box.GetId(entry.m_idx);
        if (id == -1) return;
        SelectionModel.SetSelectedMail(id, box.GetType(id));
        DialogType.Report.OpenDialog(closeOthers: true);
    }
}
