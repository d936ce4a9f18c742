/*
 * Asks the ruler to confirm that a title moves from its bearer to another player. The context, a
 * UiConfirmTitleReassignmentData, supplies the names for the question and the values for the
 * order. Confirming sends the change through TitleOrders and leaves for the new bearer's profile
 * when it is done; cancelling sends nothing.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.ThroneWars;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Thrones;

/// <summary>Asks before a title is taken from its bearer and given to somebody else.</summary>
public sealed class UiKingReassignTitleDialog : UiServerDrivenView
{
    [Authored] public Text m_question;
    [Authored] public UiButton m_cancelButton, m_confirmButton;
    /// <summary>They call attention to the buttons when the player clicks beside the panel.</summary>
    [Authored] public Animator[] m_buttonFlashAnimators = [];

    [Inject] public TitleOrders Orders { get; set; }
    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The old bearer's name was chosen by another player, so it goes through ForeignText.Clean
        // before it becomes part of the sentence.
        if (LocalContext is UiConfirmTitleReassignmentData data)
            m_question.Value = UiTextTools.Fill(
                "base.thronewars.reassign_question", UiTextTools.GetPlayerTitle(data.NewTitle), ForeignText.Clean(data.OldPlayerName));
        if (!Data.PlayerDataProvider.IsRuler()) OverlayStack?.Close(OverlayType.AssignTitle, immediate: false);          // he has just lost the throne
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Whether the player is still ruler belongs to the player data, so UpdateContent has to
        // run when they change.
        UpdateEventType(UiLogicEventType.PlayerData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        m_confirmButton.SetOrder(TitleOrders.ChangeKey);
        m_confirmButton.SetClickCallback(OnConfirm);
        m_cancelButton.SetClickCallback(OnCancel);
        // The overlay stack holds these animators, so they are registered here and given back in
        // RemoveListeners. One that stayed behind would outlive this question in the stack.
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.AddFlashAnimator(animator);
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    /// <summary>Closes the question and the overlay of the title that it is about.</summary>
    static void CloseOverlays()
    {
        OverlayStack?.Close(OverlayType.AssignTitle, immediate: false);
        OverlayStack?.Close(OverlayType.TitleInfo, immediate: false);
    }

    /// <summary>
    /// The order carries confirmed: true because the player has just answered, whereas the title
    /// overlay sends false. The overlays stay open until the order is done. Without the expected
    /// context nothing is sent and the click returns false.
    /// </summary>
    bool OnConfirm(UiButton button) => LocalContext is UiConfirmTitleReassignmentData data
        && Orders.Change(data.NewPlayerId, data.NewTitle, confirmed: true, done: WhileOpen(() =>
        {
            CloseOverlays();
            UiKingTitlesMenuDialog.LeaveFor(data.NewPlayerId, OpenPlayerProfileSignal);
        }));

    /// <summary>
    /// Cancelling leaves the titles altogether: the question, the title's overlay and the list
    /// behind them are closed.
    /// </summary>
    bool OnCancel(UiButton button)
    {
        CloseOverlays();
        DialogManager?.CloseCurrent(DialogType.KingTitlesMenu);
        return true;
    }
}
