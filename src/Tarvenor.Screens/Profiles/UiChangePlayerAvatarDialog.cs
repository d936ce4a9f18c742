/*
 * Clones one entry for each portrait id; a click on an entry opens a confirmation that offers the
 * item or, without one, a purchase with ankhs. The chosen id is kept in m_newAvatarImage alone:
 * PickAvatar writes it, and Target and CloseWhenChanged read it when an order is placed.
 * UpdateContent marks the current portrait among the entries, so it has an effect only after
 * OnFirstFrame has made them.
 */
using System.Globalization;
using Tarvenor.Model.Items;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>Lets the player choose another portrait, for an item or for ankhs.</summary>
public sealed class UiChangePlayerAvatarDialog : UiServerDrivenView
{
    [Authored] public SceneObject m_entriesParent;
    [Authored] public UiOpenCloseAnimator m_confirmation;
    [Authored] public UiChangePlayerAvatarEntry m_baseEntry;
    [Authored] public UiPlayerProfileImage m_newAvatarImage;
    [Authored] public StatPart m_availableItemAmount;
    [Authored] public UiButton m_cancelButton, m_confirmButton;
    [Authored] public UiInstantButton m_ankhButton;

    readonly List<UiChangePlayerAvatarEntry> m_entries = [];

    [Inject] public ItemOrders Orders { get; set; }

    static string ItemId => Data.ItemsDataProvider.GetAnyItemIdWithEffect(UiItemEffectType.ChangeAvatar);
    /// <summary>
    /// The order takes its target as text. The invariant culture keeps that text the same whatever
    /// the language settings of the device are.
    /// </summary>
    string Target => m_newAvatarImage.AvatarId.ToString(CultureInfo.InvariantCulture);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int current = Data.PlayerDataProvider.GetAvatar();
        // SetIsCurrentAvatar also disables the button of the current portrait, so the player
        // cannot pick and pay for the one he already has.
        foreach (var entry in m_entries) entry.SetIsCurrentAvatar(entry.GetAvatar() == current);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The ids from the startup data take precedence; without them, the ones in the image
        // mapping are offered.
        foreach (int id in Data.StartupDataModel.HasAvatarData() ? Data.StartupDataModel.GetValidAvatarIds() : PlayerProfileImageMapping.AllImageIds)
        {
            var entry = Life.Clone(m_baseEntry, m_entriesParent.Transform);
            entry.SceneObject.SetActive(true);
            entry.SetAvatar(id);
            entry.SetCallback(PickAvatar);
            m_entries.Add(entry);
        }
        string item = ItemId;
        m_cancelButton.SetClickCallback(_ => CloseConfirmation());
        // Target and CloseWhenChanged are evaluated at the click and not here, so they belong to
        // the portrait that was picked last. Use takes the id of the item, whereas Consume below
        // takes the item string itself.
        m_confirmButton.SetClickCallback(_ => Orders.Use(
            Data.ItemsDataProvider.GetId(item), Target, Req.ItemTargetType.ItemTargetType_AVATAR_CHANGE, amount: 1, CloseWhenChanged()));
        m_ankhButton.SetSuccessClickCallback(_ => Orders.Consume(
            item, Target, Req.ItemTargetType.ItemTargetType_AVATAR_CHANGE, amount: 1, CloseWhenChanged()), () => UiTextTools.DescribeItemPurchase(item));
        m_ankhButton.SetCost(Data.ItemsDataProvider.GetCost(item, UiResourceType.Ankh, UiItemStoreType.Default), seconds: 0, includeRequiredResources: true);
        // Both buttons get the key of the same item, since they are two ways to place one kind of
        // order.
        m_confirmButton.SetOrder(ItemOrders.KeyOf(item));
        m_ankhButton.m_button.SetOrder(ItemOrders.KeyOf(item));
        UpdateEventType(UiLogicEventType.PlayerData);
    }

    public bool PickAvatar(int avatarId)
    {
        // Counted anew for each pick: once the last item is used, the next pick shows 0 in the
        // negative colour and offers the ankh button in place of the confirm button.
        int amount = Data.ItemsDataProvider.GetAvailableAmount(ItemId);
        m_newAvatarImage.Initialize(avatarId, isRallyInitiator: false, isLocalPlayer: true, Data.PlayerDataProvider.GetId(), isEnemy: false);
        m_availableItemAmount.Show(UiTextTools.FormatItemCount(amount));
        m_availableItemAmount.Value.Color = amount > 0 ? Theme.Sand100 : Theme.Negative;
        m_confirmButton.SceneObject.SetActive(amount > 0);
        m_ankhButton.SceneObject.SetActive(amount < 1);
        m_confirmation.Open();
        return true;
    }

    /// <summary>Returns the call for the server's answer. By then the question may be about another portrait.</summary>
    Action CloseWhenChanged()
    {
        // Copied when the order is placed. If portrait 4 is ordered and 7 is picked before the
        // answer comes, 7 differs from 4 and the question about 7 stays open.
        int avatar = m_newAvatarImage.AvatarId;
        return () =>
        {
            if (m_newAvatarImage.AvatarId == avatar) CloseConfirmation();
        };
    }

    bool CloseConfirmation()
    {
        m_confirmation.Close();
        return true;
    }
}
