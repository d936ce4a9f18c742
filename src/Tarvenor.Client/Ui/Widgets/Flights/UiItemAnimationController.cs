/*
 * Sends copies of pictures to the inventory button or the top bar, drops labels for spent amounts,
 * and animates numbers and highlights in place. The Start methods choose a target and a config,
 * then hand over to the cloning and animation methods of the base class. Copies and labels are
 * destroyed when their animation ends, while numbers and highlighted objects are kept. Item
 * flights find their target through InventoryButton and resource flights through
 * GetResourceTargetContainer; both return null if there is no suitable place, and the callers then
 * fall back or stop.
 */
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Flights;

/// <summary>Animates gained and spent things: copies of gained ones fly to the bars of the screen, and spent amounts fall out of the top bar.</summary>
public sealed class UiItemAnimationController : UiAnimationControllerBase
{
    [Authored] public UiResourceAnimationConfig m_resourceAnimation, m_spendResourceAnimation;
    [Authored] public UiAnimationConfig m_numberScaleUpAnimation, m_numberScaleDownAnimation;
    [Authored] public UiItemToInventoryAnimationConfig m_itemToInventoryAnimation;
    [Authored] public UiTopBar m_topBar;
    /// <summary>The template of the labels for spent amounts.</summary>
    [Authored] public Text m_fallOutTextField;

    /// <summary>Flies to the item's inventory tab if it is visible, otherwise to the inventory button.</summary>
    /// <param name="durationModifier">Is added to the configured duration, in seconds.</param>
    public void StartItemAnimation(UiItemCategory category, SceneObject itemImage, float durationModifier,
        UiActionButtonType targetButton = UiActionButtonType.Invalid)
    {
        var button = InventoryButton(category, targetButton);
        var move = m_itemToInventoryAnimation.m_moveAnimation;
        // Without a visible button the flight goes to the action bar, and without a bar to this
        // controller's own transform, so there is a target in every case.
        var target = button?.Transform ?? ActionBar.OrNone()?.Transform ?? Transform;
        // The sparks follow the flying copy, not itemImage itself. Glitter runs until its leader
        // is gone, so destroyAtEnd is also what ends the trail.
        Glitter.Follow(CloneAndAddAnimation(target, itemImage.Transform, move, 0, durationModifier, destroyAtEnd: true), Transform);
        button?.StartHighlightEffect(m_itemToInventoryAnimation.m_actionButtonHighlightTime,
            move.m_duration + m_itemToInventoryAnimation.m_actionButtonHighlightDelay);
    }

    /// <summary>Flies to the resource's amount in the top bar.</summary>
    public void StartAddResourcesAnimation(UiResourceType resource, int amount, Transform flying, SceneObject? sourceHighlight, float durationModifier)
    {
        var (config, container) = (m_resourceAnimation, GetResourceTargetContainer(resource));
        // Without a container the copy still flies, to the top bar as a whole; scrolling and the
        // target highlight are then left out.
        Glitter.Follow(CloneAndAddAnimation(container ?? m_topBar.Transform, flying, config.m_movement, 0, durationModifier, destroyAtEnd: true), Transform);
        StartSourceHighlightAnimation(sourceHighlight, config, 0);
        if (container == null) return;
        if (resource != UiResourceType.Ankh) m_topBar.ScrollToResource(resource);
        // The highlight waits for the flight: a duration of 0.8, an offset of 0.1 and a modifier
        // of 0.2 start it after 1.1 seconds.
        StartTargetHighlightAnimation(container.SceneObject, config, config.m_movement.m_duration + config.m_targetHighlightOffsetSeconds + durationModifier);
    }

    /// <summary>Lets the spent amount fall out of the top bar.</summary>
    public void StartSpendResourcesAnimation(UiResourceType resource, long totalAmount, SceneObject? destinationHighlight)
    {
        // A resource without a target gets no label and no highlights, not even at
        // destinationHighlight.
        if (GetResourceTargetContainer(resource) is not { } container) return;
        // The label needs a position to fall to. Without one it is left out, but both highlights
        // below still run.
        if (m_topBar.GetResourceView(resource) is { m_fallOutTargetPosition: { } ground })
        {
            var label = Life.Clone(m_fallOutTextField, Transform);
            label.SceneObject.SetActive(true);
            // The amount comes in as a positive number and is shown as a loss: 250 goes to the
            // formatter as -250.
            label.Value = UiTextTools.FormatResourceValue(-totalAmount);
            AddAnimationOfCloned(label.SceneObject, ground, container, m_spendResourceAnimation.m_movement, 0, 0, destroyAtEnd: true);
        }
        StartSourceHighlightAnimation(container.SceneObject, m_spendResourceAnimation, 0);
        StartTargetHighlightAnimation(destinationHighlight, m_resourceAnimation, m_resourceAnimation.m_targetHighlightOffsetSeconds);
    }

    /// <summary>
    /// Shares the movement of item flights, but adds neither sparks nor a highlight at the target.
    /// </summary>
    public void StartGenericFlyAnimation(SceneObject flying, SceneObject target, float durationModifier) =>
        CloneAndAddAnimation(target.Transform, flying.Transform, m_itemToInventoryAnimation.m_moveAnimation, 0, durationModifier, destroyAtEnd: true);

    /// <summary>Lets a number pop if it has changed.</summary>
    public void StartNumberChangeAnimation(SceneObject number, long before, long now)
    {
        // From 5 to 8 scales up, from 8 to 5 scales down, and equal values start nothing.
        if (now > before) StartNumberScaleUpAnimation(number);
        else if (now < before) StartNumberScaleDownAnimation(number);
    }

    /// <summary>
    /// The number itself is animated, not a copy, so destroyAtEnd must stay false or the number
    /// would vanish from the screen.
    /// </summary>
    public void StartNumberScaleUpAnimation(SceneObject number) => AddAnimation(number, m_numberScaleUpAnimation, 0, 0, destroyAtEnd: false);
    public void StartNumberScaleDownAnimation(SceneObject number) => AddAnimation(number, m_numberScaleDownAnimation, 0, 0, destroyAtEnd: false);

    public void StartSourceHighlightAnimation(SceneObject? thing, UiResourceAnimationConfig config, float delay) =>
        StartHighlightAnimation(thing, config.m_sourceHighlight, config.m_sourceHighlightText, delay);
    public void StartTargetHighlightAnimation(SceneObject? thing, UiResourceAnimationConfig config, float delay) =>
        StartHighlightAnimation(thing, config.m_targetHighlight, config.m_targetHighlightText, delay);

    /// <summary>
    /// Does nothing if the thing is null or destroyed, so callers need not check. A text below it
    /// is animated with the same delay, provided that there is one and textConfig is set.
    /// </summary>
    public void StartHighlightAnimation(SceneObject? thing, UiAnimationConfig config, UiAnimationConfig? textConfig, float delay)
    {
        if (!thing.Exists()) return;
        AddAnimation(thing!, config, delay, 0, destroyAtEnd: false);
        if (textConfig != null && thing!.GetInChildren<Text>() is { } text) AddAnimation(text.SceneObject, textConfig, delay, 0, destroyAtEnd: false);
    }

    /// <summary>Null for resources whose amount is hidden. Ankhs always have a target.</summary>
    public RectTransform? GetResourceTargetContainer(UiResourceType resource)
    {
        var field = m_topBar.GetResourceTextField(resource).OrNone();
        return field != null && (resource == UiResourceType.Ankh || field.SceneObject.ActiveInHierarchy) ? field.SceneObject.Rect : null;
    }

    /// <summary>
    /// Tries the wanted tab first, then the general Inventory button. If the tab's button is hidden
    /// but Inventory is shown, the result is Inventory; if both are hidden, it is null.
    /// </summary>
    static UiActionButton? InventoryButton(UiItemCategory category, UiActionButtonType tab)
    {
        if (ActionBar.OrNone() is not { } bar) return null;
        // Invalid means that the caller has no preference, so the category decides; another value
        // overrides the category.
        if (tab == UiActionButtonType.Invalid) tab = InventoryTabs.GetActionButtonType(category);
        return Shown(tab) ?? Shown(UiActionButtonType.Inventory);

        UiActionButton? Shown(UiActionButtonType type) => bar.GetButton(type) is { SceneObject.ActiveInHierarchy: true } found ? found : null;
    }
}
