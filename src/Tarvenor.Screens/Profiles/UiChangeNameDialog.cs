/*
 * Checks a typed name locally, sends it to the account service and closes after the answer, or
 * stays open with a hint. The confirm button and the ankh button take turns, depending on whether
 * the player owns a name change item, and both end in OnBtnConfirm. CheckName stops names that are
 * unchanged or too short before a request is made, while OnError turns the server's refusals into
 * hints. The name to compare with, m_oldName, is read again whenever the listeners are added.
 */
using Tarvenor.Frame.Accounts;
using Tarvenor.Frame.Orders;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>Gives the player another name, for an item or for ankhs. It stays open, with a hint, when the server refuses the name.</summary>
public sealed class UiChangeNameDialog : UiServerDrivenView
{
    const string NICK_NAME_TO_SHORT_LOCA_KEY = "base.options.NICK_NAME_TO_SHORT", NICK_NAME_UNCHANGED_LOCA_KEY = "base.options.NICK_NAME_UNCHANGED";
    const int TOO_SHORT = RefusalCode.NAME_TOO_SHORT, UNCHANGED = RefusalCode.NAME_UNCHANGED, TAKEN = RefusalCode.NAME_TAKEN,
        FORBIDDEN = RefusalCode.NAME_HAS_FORBIDDEN_LETTER;

    /// <summary>
    /// One key for both buttons and for the request, so that whichever button is clicked, they all
    /// refer to the same order.
    /// </summary>
    static readonly OrderKey s_order = new("change name");

    [Authored] public InputField m_newDisplayName;
    [Authored] public UiButton m_cancelButton, m_confirmButton;
    [Authored] public UiInstantButton m_confirmWithAnkhsButton;
    [Authored] public Text m_hint;
    [Authored] public SceneObject m_problemIndicator;
    [Authored] public StatPart m_itemAmountAvailable;
    [Authored] public Animator[] m_buttonFlashAnimators = [];

    string m_oldName = "";

    [Inject] public IAccountService AccountService { get; set; }
    [Inject] public OrderSender Orders { get; set; }
    [Inject] public TutorialModel Tutorial { get; set; }

    static int MinLength => Data.StartupDataModel.GetPlayerNickNameMinLength();

    public static string GetNameChangeItemId() => Data.ItemsDataProvider.GetAnyItemIdWithEffect(UiItemEffectType.ChangeNickName);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The amount decides which button is visible. With 1 or more the item pays and the ankh
        // button is hidden; with 0 the number turns to the negative colour and only the ankh
        // button is left.
        int amount = Data.ItemsDataProvider.GetAvailableAmount(GetNameChangeItemId());
        m_itemAmountAvailable.Show(UiTextTools.FormatItemCount(amount));
        m_itemAmountAvailable.SceneObject.SetActive(!Tutorial.IsTutorialActive());
        m_itemAmountAvailable.Value.Color = amount > 0 ? Theme.Sand100 : Theme.Negative;
        m_confirmButton.SceneObject.SetActive(amount > 0);
        m_confirmWithAnkhsButton.SceneObject.SetActive(amount < 1);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ItemData);
        string item = GetNameChangeItemId();
        m_newDisplayName.Validator = UiTextTools.ValidatePlayerName;
        m_newDisplayName.CharacterLimit = Data.StartupDataModel.GetPlayerNickNameMaxLength();
        m_newDisplayName.Changed += _ => SetHintText("");           // it was about the name before
        // Submitting the text acts as a click on one of the two buttons. The ankh button gets its
        // turn only when PerformClick on the confirm button returns false.
        m_newDisplayName.Submitted += _ =>
        {
            if (!m_confirmButton.PerformClick()) m_confirmWithAnkhsButton.m_button.PerformClick();
        };
        m_cancelButton.SetClickCallback(_ => Close());
        m_confirmButton.SetClickCallback(OnBtnConfirm);
        m_confirmButton.SetOrder(s_order);
        m_confirmWithAnkhsButton.m_button.SetOrder(s_order);
        // CheckName is handed over as well, so that nobody is asked to pay for a name that is
        // unchanged or too short. OnBtnConfirm still calls it, because the confirm button comes
        // there without such a check.
        m_confirmWithAnkhsButton.SetSuccessClickCallback(OnBtnConfirm, () => UiTextTools.DescribeItemPurchase(item), CheckName);
        m_confirmWithAnkhsButton.SetCost(
            Data.ItemsDataProvider.GetCost(item, UiResourceType.Ankh, UiItemStoreType.Default), seconds: 0, includeRequiredResources: false);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // Read here and not once in OnFirstFrame, so that after a successful change the next
        // comparison is with the new name.
        m_oldName = Data.PlayerDataProvider.GetName();
        m_newDisplayName.SetSilently(m_oldName);
        m_newDisplayName.Offer();
        SetHintText("");
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.AddFlashAnimator(animator);
    }

    protected override void RemoveListeners()
    {
        // Mirrors AddListeners: the animators that were added to the overlay stack are taken out
        // again. Without an overlay stack, both loops do nothing.
        foreach (var animator in m_buttonFlashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    /// <summary>
    /// Returns true so that a click callback can pass the result on as a click that was accepted.
    /// </summary>
    static bool Close()
    {
        OverlayStack?.Close(OverlayType.ChangeName, immediate: false);
        return true;
    }

    /// <summary>Returns false if there is no new name to pay for: the old one closes the window, and one that is too short is refused.</summary>
    bool CheckName()
    {
        if (m_newDisplayName.Text == m_oldName)
        {
            Close();
            return false;
        }
        // Length counts UTF-16 units, and the minimum itself is allowed. With a minimum of 3, a
        // text of 2 gets the hint with the 3 filled in, and a text of 3 clears the hint.
        bool isLongEnough = m_newDisplayName.Text.Length >= MinLength;
        SetHintText(isLongEnough ? "" : UiTextTools.Fill(NICK_NAME_TO_SHORT_LOCA_KEY, MinLength));
        m_newDisplayName.Offer(replaces: false);            // also for whoever refuses the price
        return isLongEnough;
    }

    bool OnBtnConfirm(UiButton button)
    {
        // The request uses this copy, so typing on while it is under way does not alter the name
        // that is sent.
        string name = m_newDisplayName.Text;
        // CheckName would close the dialog for the old name too, but it returns false. Here the
        // click counts as accepted.
        if (name == m_oldName) return Close();
        // The order matters: if CheckName returns false, Send is not called and the hint that it
        // has set stays visible.
        return CheckName() && Orders.Send(s_order, AccountService, () => AccountService.ChangeNickName(name), WhileOpen(() => Close()), OnError);
    }

    /// <summary>All other errors are shown by the service.</summary>
    void OnError(AnswerFailure failure)
    {
        // A failure without a game error does not match the pattern, nor does one of another error
        // group, and the hint then stays as it is. The first test leaves the dialog alone when the
        // answer comes after it was hidden.
        if (!IsActiveAndEnabled || failure.Error is not { errorGroup: (int)GameErrorGroup.NICKNAME } error) return;
        // The client knows the minimum length, so that hint can name it. Codes of this group
        // without a case of their own get the general text at the end.
        SetHintText(error.errorCode switch
        {
            TOO_SHORT => UiTextTools.Fill(NICK_NAME_TO_SHORT_LOCA_KEY, MinLength),
            UNCHANGED => UiTextTools.Localize(NICK_NAME_UNCHANGED_LOCA_KEY),
            TAKEN => UiTextTools.Localize("base.errors.8-304"),
            FORBIDDEN => UiTextTools.Localize("base.errors.8-306"),
            _ => UiTextTools.Localize("base.errors.8-300"),
        });
        m_newDisplayName.Offer();
    }

    /// <summary>An empty text hides the hint and the mark beside the name.</summary>
    void SetHintText(string text)
    {
        m_hint.Value = text;
        m_hint.SceneObject.SetActive(text != "");
        m_problemIndicator.SetActive(text != "");
    }
}
