/*
 * Asks the player to confirm an action on a guardian and hands the decision back through a
 * callback. Open stores the callback, resets the buttons and fills the texts for one of three
 * cases; sacrifice and resurrection also compare what the player owns with the price. If that is
 * enough, the action button runs the callback, otherwise only the way to the inventory is offered.
 * Both ways close the overlay afterwards, as does the cancel button.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Asks for confirmation before a guardian is released, sacrificed or brought back, and names the price.</summary>
public sealed class UiGuardianActionConfirmationOverlay : UiServerDrivenView
{
    public enum State
    {
        SetFree = 0,
        Sacrifice = 1,
        Resurrect = 2,
    }

    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }

    [Authored] public UiOpenCloseAnimator m_openCloseAnimator;
    [Authored] public Text m_headline, m_infoText;
    [Authored] public ButtonPart m_actionButton;
    [Authored] public UiButton m_cancelButton;
    /// <summary>Opens the inventory. Shown while the player has too few of what is required.</summary>
    [Authored] public UiButton m_buyButton;
    [Authored] public UiIcon m_item;
    /// <summary>The available and the required amount.</summary>
    [Authored] public Text m_cost;
    [Authored] public SceneObject m_itemArea;

    /// <summary>
    /// Replaced on each Open, so a click reaches the caller that opened the overlay last.
    /// </summary>
    UiButton.CbClick? m_actionBtnCallback;
    /// <summary>
    /// Set by OfferInventory with the context of the current price. Releasing a guardian leaves it
    /// untouched, as the button that uses it is hidden then.
    /// </summary>
    Action? m_openInventory;

    /// <param name="action">Called with the button after the player has agreed.</param>
    public void Open(State state, long uniqueId, UiButton.CbClick action)
    {
        m_actionBtnCallback = action;
        m_openCloseAnimator.Open();
        m_itemArea.SetActive(state != State.SetFree);
        // Hidden up front because the case SetFree never reaches OfferInventory and would
        // otherwise keep the button from an earlier opening.
        m_buyButton.SceneObject.SetActive(false);
        switch (state)
        {
            case State.SetFree:
                Show("base.guardians.set_free", "base.errors.warning", "base.guardians.confirm_set_free_text", isPossible: true);
                break;
            case State.Sacrifice:
                ShowSacrifice(uniqueId);
                break;
            case State.Resurrect:
                ShowResurrection();
                break;
        }
        m_actionButton.Kind = state == State.Sacrifice ? ButtonKind.Red : ButtonKind.Green;
    }

    public void Close()
    {
        // Makes closing harmless to repeat: a panel may call this while the overlay is shut or its
        // animator no longer exists.
        if (m_openCloseAnimator.Exists() && m_openCloseAnimator.IsOpen) m_openCloseAnimator.Close();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_actionButton.Get<UiButton>()!.SetClickCallback(OnClick);
        m_cancelButton.SetClickCallback(_ =>
        {
            Close();
            return true;
        });
        m_buyButton.SetClickCallback(OpenInventory);
    }

    void ShowSacrifice(long uniqueId)
    {
        long owned = (long)Data.CityResourcesDataProvider.GetValue(UiResourceType.Daggers), cost = (long)Data.GuardianDataProvider.GetSacrificeCost(uniqueId);
        m_item.Set(UiResourceType.Daggers);
        ShowCost(owned, cost);
        // Owning exactly the price is enough. With a cost of 5 and 5 daggers the action button
        // appears; with 4 the negative text and the inventory button take its place.
        bool canPay = owned >= cost;
        Show("base.guardians.sacrifice", "base.guardians.confirm_sacrifice",
            canPay ? "base.guardians.confirm_sacrifice_text_positive" : "base.guardians.confirm_sacrifice_text_negative", canPay);
        // The amount passed on is the whole cost, not the missing part: with 4 of 5 daggers it is
        // 5.
        OfferInventory(!canPay, UiInventoryContext.ResourceRequired, UiResourceType.Daggers, (int)cost);
    }

    void ShowResurrection()
    {
        // A resurrection costs one item, whichever item has the effect, so the count covers the
        // effect and not a single item id.
        int owned = Data.ItemsDataProvider.GetAmountForEffectType(UiItemEffectType.GuardianResurrect);
        m_item.SetItem(Data.ItemsDataProvider.GetAnyItemIdWithEffect(UiItemEffectType.GuardianResurrect));
        ShowCost(owned, 1);
        Show("base.guardians.resurrect", "base.guardians.confirm_resurrect",
            owned > 0 ? "base.guardians.confirm_resurrect_text_positive" : "base.guardians.confirm_resurrect_text_negative", isPossible: owned > 0);
        OfferInventory(owned == 0, UiInventoryContext.ResurrectGuardian);
    }

    void OfferInventory(bool isNeeded, UiInventoryContext context, UiResourceType resource = UiResourceType.Invalid, int amount = 0)
    {
        m_buyButton.SceneObject.SetActive(isNeeded);
        // The arguments are captured here and used only at the click, so the inventory opens for
        // the price that was shown last.
        m_openInventory = () => OpenInventorySignal.Dispatch(context, resource, false, amount);
    }

    void ShowCost(long owned, long cost)
    {
        m_cost.Value = UiTextTools.FormatXofY(UiTextTools.FormatResourceValue(owned), UiTextTools.FormatResourceValue(cost));
        // Uses the same limit as the action button: the amount turns negative in colour only when
        // it is below the cost.
        m_cost.Color = owned < cost ? Theme.Negative : Theme.Sand100;
    }

    /// <summary>Without enough to pay, the action button is hidden.</summary>
    void Show(string actionKey, string headlineKey, string textKey, bool isPossible)
    {
        m_actionButton.SceneObject.SetActive(isPossible);
        // The action button must have a caption part; the text is set even while the button is
        // hidden.
        m_actionButton.Caption!.Value = UiTextTools.Localize(actionKey);
        m_headline.Value = UiTextTools.Localize(headlineKey);
        m_infoText.Value = UiTextTools.Localize(textKey);
    }

    bool OnClick(UiButton button)
    {
        // The overlay closes whatever the callback returns, and the result goes back to the
        // button. Without a callback the click counts as not done.
        bool isDone = m_actionBtnCallback?.Invoke(button) ?? false;
        Close();
        return isDone;
    }

    bool OpenInventory(UiButton button)
    {
        m_openInventory?.Invoke();
        Close();
        return true;
    }
}
