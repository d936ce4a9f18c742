/*
 * Lets the player choose between 0 and the amount in the city, and dismisses that many through
 * TroopOrders. Open stores the type, resets the slider and asks for an undelayed refresh;
 * UpdateContent then fills everything from the stored type, and does so again when troop data
 * changes. Cancelling closes the overlay directly, while a dismissal hands Close to the order as
 * its completion callback.
 */
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>Asks how many troops or fortifications of one kind the player wants to give up for good.</summary>
public sealed class UiDestroyTroopsOverlay : UiServerDrivenView
{
    UiTroopId m_troopType;

    [Inject] public TroopOrders Orders { get; set; }

    [Authored] public UiOpenCloseAnimator m_animator;
    [Authored] public Text m_headline;
    [Authored] public Text m_description;
    [Authored] public UiTroopSlot3 m_troopIcon;
    [Authored] public UiTierLevelFrame m_tierFrame;
    [Authored] public Text m_inCity;
    [Authored] public AmountPart m_slider;
    [Authored] public UiButton m_btDestroy;
    [Authored] public Text m_btDestroyText;
    [Authored] public UiButton m_btCancel;

    public void Open(UiTroopId type)
    {
        m_troopType = type;
        m_animator.Open();
        Enable();
        // Each opening begins with nothing chosen, so an amount picked for an earlier troop cannot
        // carry over to this one.
        m_slider.SetSilently(0);
        NotifyDirty(delayedUpdate: false);
    }

    public void Close()
    {
        // The training page calls this whenever it removes its listeners, whether or not the
        // overlay was opened, hence the two checks.
        if (m_animator.Exists() && m_animator.IsOpen) m_animator.Close();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_troopType == UiTroopId.INVALID) return;
        int amount = Data.TroopDataProvider.GetAmountInCity(m_troopType);
        // The upper end follows the stock on each refresh. With none in the city the range is 0 to
        // 0.
        m_slider.SetRange(0, amount);
        m_troopIcon.SetTroopType(m_troopType, amount);
        m_tierFrame.SetTierFromTroop(m_troopType);
        m_inCity.Value = UiTextTools.Fill("base.troops.x_in_city", UiTextTools.FormatTroopAmount(amount));
        m_btDestroy.SetOrder(TroopOrders.KeyOf(m_troopType));
        SetLocalizations();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btDestroy.SetClickCallback(OnBtDestroy);
        m_btCancel.SetClickCallback(OnBtCancel);
        UpdateEventType(UiLogicEventType.TroopData);
    }

    void SetLocalizations()
    {
        // The key is also the stem of two more: the headline adds `_long` to it and the
        // description `_description`, so each kind needs three texts.
        string key = Data.TroopDataProvider.IsFortification(m_troopType) ? "base.ui.destroy_fortifications" : "base.ui.destroy_troops";
        m_btDestroyText.Value = UiTextTools.Localize(key);
        m_headline.Value = UiTextTools.Localize($"{key}_long");
        m_description.Value = UiTextTools.Localize($"{key}_description");
    }

    /// <summary>
    /// Below 1 there is nothing to dismiss, so the click counts as a cancel and sends no order.
    /// Otherwise the cast drops any fraction.
    /// </summary>
    bool OnBtDestroy(UiButton button) => m_slider.Value < 1 ? OnBtCancel(button) : Orders.Dismiss(m_troopType, (int)m_slider.Value, done: WhileOpen(Close));

    bool OnBtCancel(UiButton button)
    {
        Close();
        return true;
    }
}
