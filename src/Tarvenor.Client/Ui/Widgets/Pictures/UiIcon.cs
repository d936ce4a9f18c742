using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Shows the icon of a game object, chosen by a kind and a key. Fixed symbols can be authored.</summary>
public sealed partial class UiIcon : UiServerProperty
{
    [Authored] public Image m_image;
    [Authored] public DataType m_dataType;
    /// <summary>The key of all kinds that have an id.</summary>
    [Authored] public string m_itemId = "";
    [Authored] public UiModifierTarget m_modifierTarget;
    /// <summary>The number of the resource that the modifier concerns, if any.</summary>
    [Authored] public string m_modifierData = "";
    [Authored] public string m_heroType = "hero";
    [Authored] public UiBoostCategory m_boostCategory;
    [Authored] public int m_scheduledEventLeagueIndex;
    [Authored] public AllianceBuildingUiState m_optionalAllianceBuildingUiState;
    [Authored] public UiGuardianGearSlot m_uiGuardianSlot;

    LoadedPicture m_picture;
    Action<IAsync<Sprite>?>? m_actionOnLoaded;

    /// <summary>Set while the owner shows a sprite of its own.</summary>
    public bool PreventIconChange { get; set; }

    /// <summary>Refreshes immediately, never delayed.</summary>
    public override void NotifyDirty(bool delayedUpdate = true)
    {
        if (PreventIconChange) return;
        SceneObject.SetActive(m_dataType != DataType.Invalid);
        if (SceneObject.ActiveSelf) SetIconByDataType();
    }

    public void SetIconByDataType() => SetIconByDataType(m_dataType);

    /// <summary>Refreshes as if the icon had this data type.</summary>
    public void SetIconByDataType(DataType type)
    {
        if (PreventIconChange) return;
        if (SymbolOf(type) is { } symbol) ShowDirectly(symbol);
        else m_picture.Show(m_image, LocationOf(type), m_actionOnLoaded);
    }

    /// <summary>Shows the icon record of exactly this id, not a shared one.</summary>
    public void LoadItemIcon(string itemId) => m_picture.Show(m_image, OfIcon(itemId), m_actionOnLoaded);

    /// <summary>Called for the current sprite and for each later one; with null for sprites that need no loading.</summary>
    public void WhenLoaded(Action<IAsync<Sprite>?> callback)
    {
        m_actionOnLoaded = callback;
        m_picture.WhenLoaded(callback);
    }

    /// <summary>Changes the data type, and ends the display of a sprite set by the owner.</summary>
    public void ShowKind(DataType type)
    {
        (PreventIconChange, m_dataType) = (false, type);
        NotifyDirty();
    }

    /// <summary>Shows this sprite instead of the icon's own.</summary>
    public void ShowSprite(Sprite sprite)
    {
        PreventIconChange = true;           // Before the object wakes, which would hide an icon that is about nothing.
        ShowDirectly(sprite);
        SceneObject.SetActive(true);
    }

    /// <summary>Flies the picture to where the player will find the thing.</summary>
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

    /// <summary>Boosts have no inventory tab of their own.</summary>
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
