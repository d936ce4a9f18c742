using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Widgets.Pictures;

/// Shows the icon of a game object, chosen by a kind and a key. Fixed symbols can be authored.
public sealed partial class UiIcon : UiServerProperty
{
    [Authored] public Image m_image;
    [Authored] public DataType m_dataType;
    /// The key of all kinds that have an id.
    [Authored] public string m_itemId = "";
    [Authored] public UiModifierTarget m_modifierTarget;
    /// The number of the resource that the modifier concerns, if any.
    [Authored] public string m_modifierData = "";
    [Authored] public string m_heroType = "hero";
    [Authored] public UiBoostCategory m_boostCategory;
    [Authored] public int m_scheduledEventLeagueIndex;
    [Authored] public AllianceBuildingUiState m_optionalAllianceBuildingUiState;
    [Authored] public UiGuardianGearSlot m_uiGuardianSlot;

    LoadedPicture m_picture;
    Action<IAsync<Sprite>?>? m_actionOnLoaded;

    /// Set while the owner shows a sprite of its own.
    public bool PreventIconChange { get; set; }

    /// Refreshes immediately, never delayed.
    public override void NotifyDirty(bool delayedUpdate = true)
    {
        if (PreventIconChange) return;
        SceneObject.SetActive(m_dataType != DataType.Invalid);
        if (SceneObject.ActiveSelf) SetIconByDataType();
    }

    public void SetIconByDataType() => SetIconByDataType(m_dataType);

    /// Refreshes as if the icon had this data type.
    public void SetIconByDataType(DataType type)
    {
        if (PreventIconChange) return;
        if (SymbolOf(type) is { } symbol) ShowDirectly(symbol);
        else m_picture.Show(m_image, LocationOf(type), m_actionOnLoaded);
    }

    /// Shows the icon record of exactly this id, not a shared one.
    public void LoadItemIcon(string itemId) => m_picture.Show(m_image, OfIcon(itemId), m_actionOnLoaded);

    /// Called for the current sprite and for each later one; with null for sprites that need no loading.
    public void WhenLoaded(Action<IAsync<Sprite>?> callback)
    {
        m_actionOnLoaded = callback;
        m_picture.WhenLoaded(callback);
    }

    /// Changes the data type, and ends the display of a sprite set by the owner.
    public void ShowKind(DataType type)
    {
        (PreventIconChange, m_dataType) = (false, type);
        NotifyDirty();
    }

    /// Shows this sprite instead of the icon's own.
    public void ShowSprite(Sprite sprite)
    {
        PreventIconChange = true;           // Before the object wakes, which would hide an icon that is about nothing.
        ShowDirectly(sprite);
        SceneObject.SetActive(true);
    }

    /// Flies the picture to where the player will find the thing.
    /// <param name="flying">The object that flies; the icon's image if null.</param>
    public void AnimateToInventory(Transform? flying = null, float durationModifier = 0, UiActionButtonType targetButton = UiActionButtonType.Invalid)
    {
        if (ItemAnimator is not { } animator) return;
        flying ??= m_image.Transform;
        Enabled = false;        // for the copy that flies, which would load its picture anew
        if (m_dataType == DataType.Resource) animator.StartAddResourcesAnimation(m_optionalResourceType, 1, flying, null, durationModifier);
        else if (m_dataType is DataType.Items or DataType.GuardianMaterial)
            animator.StartItemAnimation(CategoryOf(m_itemId), flying.SceneObject, durationModifier, targetButton);
        Enabled = true;
    }

    public void AnimateToArbitrary(Transform target, Transform? flying = null, float durationModifier = 0)
    {
        Enabled = false;
        ItemAnimator?.StartGenericFlyAnimation((flying ?? m_image.Transform).SceneObject, target.SceneObject, durationModifier);
        Enabled = true;
    }

    /// Boosts have no inventory tab of their own.
    static UiItemCategory CategoryOf(string itemId) =>
        Data.ItemsDataProvider.IsOfEffect(itemId, UiItemEffectType.Boost) ? UiItemCategory.Invalid : Data.ItemsDataProvider.GetItemCategory(itemId);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetIconByDataType();
    }

    void ShowDirectly(Sprite sprite)
    {
        m_picture.Forget();
        (m_image.Sprite, m_image.Enabled) = (sprite, true);
        m_actionOnLoaded?.Invoke(null);
    }
}
