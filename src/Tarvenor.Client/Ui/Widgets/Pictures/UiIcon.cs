using Tarvenor.Ui.Framework.Kit;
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
    [Authored] public UiBoostCategory m_boostCategory;
    [Authored] public int m_scheduledEventLeagueIndex;

    LoadedPicture m_picture;

    /// The owner shows a picture of his own.
    public bool PreventIconChange { get; set; }

    /// Shows the change at once.
    public override void NotifyDirty(bool delayedUpdate = true)
    {
        if (PreventIconChange) return;
        SceneObject.SetActive(m_dataType != DataType.Invalid);
        if (SceneObject.ActiveSelf) SetIconByDataType(m_dataType);
    }

    public void SetIconByDataType(DataType type)
    {
        if (PreventIconChange) return;
        if (SymbolOf(type) is { } symbol) ShowDirectly(Art.Icon(symbol));
        else m_picture.Show(m_image, LocationOf(type));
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
        ShowDirectly(sprite);
        SceneObject.SetActive(true);
        PreventIconChange = true;
    }

    /// Lets the picture fly to where the player will find the thing.
    /// <param name="flying">The picture without one.</param>
    public void AnimateToInventory(Transform? flying = null, float durationModifier = 0, UiActionButtonType targetButton = UiActionButtonType.Invalid)
    {
        if (ItemAnimator is not { } animator) return;
        flying ??= m_image.Transform;
        if (m_dataType == DataType.Resource) animator.StartAddResourcesAnimation(m_optionalResourceType, 1, flying, null, durationModifier);
        else if (m_dataType is DataType.Items or DataType.GuardianMaterial) animator.StartItemAnimation(CategoryOf(m_itemId), flying.SceneObject, durationModifier, targetButton);
    }

    public void AnimateToArbitrary(Transform target, Transform? flying = null, float durationModifier = 0) =>
        ItemAnimator?.StartGenericFlyAnimation((flying ?? m_image.Transform).SceneObject, target.SceneObject, durationModifier);

    /// Boosts lie on no shelf of their own.
    static UiItemCategory CategoryOf(string itemId) =>
        Data.ItemsDataProvider.IsOfEffect(itemId, UiItemEffectType.Boost) ? UiItemCategory.Invalid : Data.ItemsDataProvider.GetItemCategory(itemId);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetIconByDataType(m_dataType);
    }

    void ShowDirectly(Sprite? sprite)
    {
        m_picture.Forget();
        (m_image.Sprite, m_image.Enabled) = (sprite, sprite != null);
    }
}
