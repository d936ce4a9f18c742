using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Hud.Items;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>The actions of the row, which depend on the item and on the purpose of the inventory.</summary>
public partial class UiInventoryItemEntry
{
    /// <summary>In these contexts a bought item is kept. In all others it is used at once.</summary>
    static readonly UiInventoryContext[] s_preventUseAfterBuyInContexts =
        [UiInventoryContext.Invalid, UiInventoryContext.ShieldUp, UiInventoryContext.TimeBoostItem];

    [Inject] public PremiumBuildingQueueUnlockViewModel BuildingQueueUnlockViewModel { get; set; }
    [Inject] public ExtraMarchUnlockViewModel ExtraMarchUnlockViewModel { get; set; }

    public bool IsUsable => CanBeUsed(Amount, Data.ItemsDataProvider.GetItemCategory(ItemId), ItemId);

    /// <summary>Uses a number of items. Returns false for none.</summary>
    /// <param name="item">The row may show another item by the time the player has answered a question.</param>
    /// <param name="done">Called when the server has used them.</param>
    public bool Use(string item, int count, Action? done = null)
    {
        if (count == 0) return false;
        OnUseItem();
        UseItemSignal.Dispatch(Data.ItemsDataProvider.GetId(item), "", count, () =>
        {
            ShowEffect(item);
            done?.Invoke();
        });
        return true;
    }

    /// <summary>The action of the row's button.</summary>
    public bool OnBtUse(UiButton button)
    {
        List.SetSelectedEntry(Index, notify: true);
        if (OpenOverlay()) return true;
        var items = Data.ItemsDataProvider;
        string item = ItemId;
        if (items.IsBoostItem(item)) return UseTimeBoostItem(item);
        switch (items.GetItemEffectType(item))
        {
            case UiItemEffectType.ChangeNickName:
                OverlayStack?.Push(OverlayType.ChangeName, null);
                return true;
            case UiItemEffectType.ChangeAvatar:
                return DialogManager?.OpenByType(DialogType.ChangeAvatar, closeOthers: true, overrideAddToHistory: false) ?? false;
            case UiItemEffectType.ActivateShield:
                UseShieldItem(item);
                return true;
            case UiItemEffectType.AddBuildingQueue:
                return OfferUnlock(BuildingQueueUnlockViewModel);
            case UiItemEffectType.AddExtraMarch:
                return OfferUnlock(ExtraMarchUnlockViewModel);
            default:
                return Use(item, items.GetItemCategory(item) is UiItemCategory.Chest or UiItemCategory.BoostChest ? items.GetAvailableAmount(item) : 1);
        }
    }

    /// <summary>Called just before an item is used.</summary>
    protected virtual void OnUseItem() { }

    /// <summary>The first click selects the row and shows its details, the next one opens the item's window.</summary>
    bool OnBtEntry(UiButton button) => Selected ? m_btUse.SceneObject.ActiveSelf && OpenOverlay() : OnClick(button);

    /// <summary>Called after the instant button has checked the price and asked for confirmation.</summary>
    bool OnBtInstant(UiButton button)
    {
        List.SetSelectedEntry(Index, notify: true);
        string item = ItemId;
        if (KeepsWhatItBuys(item)) return Orders.Buy(item);
        UseItemSignal.Dispatch(UiUseItemCommand.NOT_OWNED, item, 0, () => ShowEffect(item));
        return true;
    }

    static bool KeepsWhatItBuys(string item) =>
        s_preventUseAfterBuyInContexts.Contains(Data.StateModel.InventoryContext) && Data.ItemsDataProvider.GetItemCategory(item) != UiItemCategory.Resource;

    /// <summary>The row may be hidden or show another item when the answer arrives.</summary>
    void ShowEffect(string item)
    {
        if (IsActiveAndEnabled && ItemId == item) StartResourceAddedEffect(item);
        PlaySpeedUpSound(item);
    }

    /// <summary>Lets the gained resource fly to its stock in the top bar.</summary>
    protected virtual void StartResourceAddedEffect(string item)
    {
        var resource = Data.ItemsDataProvider.GetResourceType(item);
        if (resource == UiResourceType.Invalid) return;
        var icon = m_icon.Icon;
        ItemAnimator?.StartAddResourcesAnimation(resource, (int)Data.ItemsDataProvider.GetEffectValue(item), icon.m_image.Transform, icon.SceneObject, 0);
    }

    static void PlaySpeedUpSound(string item)
    {
        if (Data.ItemsDataProvider.GetItemEffectType(item) is UiItemEffectType.SpeedUp or UiItemEffectType.RelativeSpeedUp) GameSounds.Play(GameSound.SpeedUp);
    }

    /// <summary>Items with a target, such as speed-ups, can only be used if the inventory was opened for one.</summary>
    static bool CanBeUsed(int count, UiItemCategory category, string itemId)
    {
        var context = Data.StateModel.InventoryContext;
        if (count == 0 || context == UiInventoryContext.CraftingMaterialRequired) return false;
        return context != UiInventoryContext.Invalid || category is UiItemCategory.Chest or UiItemCategory.BoostChest || ItemEffects.Of(itemId).NeedsNoTarget;
    }

    /// <summary>Whether the player can choose how many to use.</summary>
    bool CanEnterUseMultipleMode()
    {
        var items = Data.ItemsDataProvider;
        string item = ItemId;
        if (items.GetAvailableAmount(item) <= 1) return false;
        if (items.GetItemCategory(item) == UiItemCategory.Chest) return items.HasDependency(item);
        return ItemEffects.Of(item).TakesSeveral && (!items.IsOfEffect(item, UiItemEffectType.SpeedUp) || IsTooShort(item));
    }

    /// <summary>A single speed-up that is enough needs no question.</summary>
    bool IsTooShort(string speedUp) => m_progress is { RemainingSecondsUntilFree: >= 1 } progress
        && progress.RemainingSecondsUntilFree > (int)Data.ItemsDataProvider.GetEffectValue(speedUp);

    /// <summary>Opens the window for locked chests or for several items. Returns false if the item needs neither.</summary>
    bool OpenOverlay()
    {
        if (Data.ItemsDataProvider.HasDependency(ItemId))
        {
            SelectionModel.ItemTargetId = ItemId;
            OverlayStack?.Push(OverlayType.CombineItems, null);
            return true;
        }
        return EnterUseMultipleMode(ItemId);
    }

    bool EnterUseMultipleMode(string item)
    {
        if (!CanEnterUseMultipleMode()) return false;
        SelectionModel.UseMultipleItemsOverlayData.Set(item, (count, used) => Use(item, count, used), m_progress);
        OverlayStack?.Push(OverlayType.UseMultipleItems, null);
        return true;
    }

    void UseShieldItem(string item) => ObeliskUtils.DoShield((long)Data.ItemsDataProvider.GetEffectValue(item),
        () => Use(item, 1, Data.StateModel.InventoryContext == UiInventoryContext.ShieldUp ? LeaveInventory() : null));

    /// <summary>Asks before it replaces an active boost of the same kind.</summary>
    bool UseTimeBoostItem(string item)
    {
        if (!Data.ModifierDataProvider.IsAnyBoostItemActive(Data.ItemsDataProvider.GetItemBoostCategory(item))) return OnConfirmReplaceTimeBoostItem(item);
        MessageBox?.ShowDialog("base.time_boosts.replace_timeboost_title", "base.time_boosts.replace_timeboost_body",
            _ => OnConfirmReplaceTimeBoostItem(item), null, negative: false);
        return false;
    }

    bool OfferUnlock(IPremiumUnlockViewModel unlock)
    {
        OverlayStack?.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(unlock) { m_allowVariableAmount = true, m_itemId = ItemId });
        return true;
    }

    bool OnConfirmReplaceTimeBoostItem(string item) => Use(item, 1, LeaveInventory());

    /// <summary>Returns the call for the server's answer. It does nothing if the player has left the inventory since, even if he has opened it again.</summary>
    static Action LeaveInventory()
    {
        var place = Place.Here;
        return () =>
        {
            if (place.Dialog == DialogType.Inventory && !place.IsLeft) DialogManager?.GoBack();
        };
    }
}
