/*
 * Runs one bulk action, chosen by the button's mode. SetMode gives the button its order key,
 * colour and caption from the mode. A click goes to Clear directly if the mode has no question,
 * otherwise only after the player confirms. Clear then starts the matching order or signal and
 * calls the callback.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.MailCommands;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Hud.SmallWidgets;

/// <summary>Clears or answers all entries of a list at once. Deletions are confirmed first.</summary>
public sealed class UiClearAllButton : UiView
{
    /// <summary>
    /// A new mode needs an entry in s_modes, or SetMode throws. Without cases of its own in SetMode
    /// and Clear it would be handled as a deletion of mails.
    /// </summary>
    public enum ButtonMode
    {
        AllianceGifts = 0,
        AllianceHelp = 1,
        Mails = 2,
        Reports = 3,
    }

    /// <summary>
    /// Passed in place of a single mail's id, so that the signal covers the whole MailType.
    /// </summary>
    const long ALL = -1;

    /// <summary>The title's key is the question's key with "_title" appended.</summary>
    static readonly Dictionary<ButtonMode, (ButtonKind Kind, string Caption, string? Question)> s_modes = new()
    {
        [ButtonMode.AllianceGifts] = (ButtonKind.DarkBlue, "base.label.clear_expired", null),
        [ButtonMode.AllianceHelp] = (ButtonKind.Green, "base.label.help_all", null),
        [ButtonMode.Mails] = (ButtonKind.Red, "base.label.delete_all", "base.mail.confirm_delete_all_mails"),
        [ButtonMode.Reports] = (ButtonKind.Red, "base.label.delete_all", "base.report.confirm_delete_all_reports"),
    };

    Action? m_callback;

    [Inject] public AllianceGiftsDataModel AllianceGiftsDataModel { get; set; }
    [Inject] public AllianceOrders AllianceOrders { get; set; }
    [Inject] public HelpOrders HelpOrders { get; set; }
    [Inject] public UiDeleteAllMailsSignal DeleteAllMailsSignal { get; set; }

    [Authored] public ButtonMode m_mode;
    [Authored] public UiButton m_button;
    [Authored] public ButtonPart m_look;

    /// <summary>`FarmingReport` stands for all reports.</summary>
    public UiMailType MailType => m_mode == ButtonMode.Mails ? UiMailType.Mail : UiMailType.FarmingReport;

    public void SetMode(ButtonMode mode)
    {
        m_mode = mode;
        // Mails and reports share the last case and differ only by MailType, which reads m_mode.
        // The field must therefore be set before this switch.
        m_button.SetOrder(mode switch
        {
            ButtonMode.AllianceGifts => AllianceOrders.ClearGiftsKey,
            ButtonMode.AllianceHelp => HelpOrders.Key,
            _ => MailOrderKeys.Many(MailType),
        });
        m_look.Kind = s_modes[mode].Kind;
        m_look.Caption!.Value = UiTextTools.Localize(s_modes[mode].Caption);
    }

    /// <summary>Called when the request has been sent.</summary>
    public void SetClickCallback(Action? callback) => m_callback = callback;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Applies a mode that was only assigned to the field, as SmallWidgetParts does.
        SetMode(m_mode);
        m_button.SetClickCallback(OnClick);
    }

    bool OnClick(UiButton button)
    {
        if (s_modes[m_mode].Question is not { } question) return Clear();
        // Declining has no handler, so nothing is sent and the callback is not called.
        MessageBox?.ShowDialog($"{question}_title", question, _ => Clear(), null, negative: false);
        return true;
    }

    bool Clear()
    {
        // The gifts in the model are cleaned up in the done callback, not at the click.
        if (m_mode == ButtonMode.AllianceGifts) AllianceOrders.ClearExpiredGifts(done: () => AllianceGiftsDataModel.CleanUpGifts(onlyClaimed: false));
        else if (m_mode == ButtonMode.AllianceHelp) HelpOrders.AssistAll();
        else DeleteAllMailsSignal.Dispatch(ALL, MailType);
        // Does not wait for done, so the gifts may still be in the model at this point.
        m_callback?.Invoke();
        return true;
    }
}
