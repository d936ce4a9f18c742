using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Widgets.Pictures;

/// The picture of any thing of the game. It is told what kind of thing and which one; a fixed symbol needs no code at all.
public sealed partial class UiIcon : UiServerProperty
{
    [Authored] public Image m_image;
    [Authored] public DataType m_dataType;
    /// Of everything that has an id.
    [Authored] public string m_itemId = "";
    [Authored] public UiModifierTarget m_modifierTarget;
    /// The number of the resource that the modifier is about, if it is about one.
    [Authored] public string m_modifierData = "";
    [Authored] public string m_heroType = "hero";
    [Authored] public UiBoostCategory m_boostCategory;
    [Authored] public int m_scheduledEventLeagueIndex;
    [Authored] public AllianceBuildingUiState m_optionalAllianceBuildingUiState;
    [Authored] public UiGuardianGearSlot m_uiGuardianSlot;

    LoadedPicture m_picture;
    Action<IAsync<Sprite>?>? m_actionOnLoaded;

    /// The owner shows a picture of his own.
    public bool PreventIconChange { get; set; }

    /// Shows the change at once.
    public override void NotifyDirty(bool delayedUpdate = true)
    {
        if (PreventIconChange) return;
        SceneObject.SetActive(m_dataType != DataType.Invalid);
        if (SceneObject.ActiveSelf) SetIconByDataType();
    }

    public void SetIconByDataType() => SetIconByDataType(m_dataType);

    /// As if the icon were about that kind of thing.
    public void SetIconByDataType(DataType type)
    {
        if (PreventIconChange) return;
        if (SymbolOf(type) is { } symbol) ShowDirectly(symbol);
        else m_picture.Show(m_image, LocationOf(type), m_actionOnLoaded);
    }

    /// The picture of exactly this id, not that of its family.
    public void LoadItemIcon(string itemId) => m_picture.Show(m_image, OfIcon(itemId), m_actionOnLoaded);

    /// For the picture that is loaded or on its way, and for each later one. Those that need no loading call back with none.
    public void WhenLoaded(Action<IAsync<Sprite>?> callback)
    {
        m_actionOnLoaded = callback;
        m_picture.WhenLoaded(callback);
    }

    /// Another kind of thing, after a picture of the owner, too.
    public void ShowKind(DataType type)
    {
        (PreventIconChange, m_dataType) = (false, type);
        NotifyDirty();
    }

    /// Instead of what the icon is about.
    public void ShowSprite(Sprite sprite)
    {
        PreventIconChange = true;           // Before the object wakes, which would hide an icon that is about nothing.
        ShowDirectly(sprite);
        SceneObject.SetActive(true);
    }

    /// Lets the picture fly to where the player will find the thing.
    /// <param name="flying">The picture without one.</param>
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

    /// Boosts lie on no shelf of their own.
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
