/*
 * Drives the style, highlights and animator of a chest button from CanBeOpened, which subclasses
 * can override. UpdateContent and OnEnabled bring the look in line with it, while a click plays
 * Pressed and then returns to Normal.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Floaters;

/// <summary>A chest that shines while it can be opened.</summary>
public class UiChestFloater : UiOpenDialogFloater
{
    public enum AnimationState
    {
        Highlighted = 0,
        Pressed = 1,
        Normal = 2,
    }

    const float PRESSED_SECONDS = 1;

    /// <summary>
    /// Indexed by the enum's value. GetNames sorts by value and the values run from 0 without gaps,
    /// so index 1 holds the hash of Pressed; a gap would break the lookup.
    /// </summary>
    static readonly int[] s_triggers = [.. Enum.GetNames<AnimationState>().Select(Animator.Hash)];

    [Authored] public UiStyleSwitcher? m_style;
    [Authored] public SceneObject[] m_highlights = [];
    [Authored] public Animator? m_animation;

    public virtual bool CanBeOpened() => true;
    public virtual bool CanBeClicked() => CanBeOpened();

    public override bool OnClick(UiButton button)
    {
        ResetAnimation();
        return base.OnClick(button);
    }

    public void ResetAnimation()
    {
        SetAnimationState(AnimationState.Pressed);
        // An inactive floater starts no delayed call; OnEnabled sets its state afresh.
        if (IsActiveAndEnabled) DelayedCall(PRESSED_SECONDS, () => SetAnimationState(AnimationState.Normal));
    }

    public void SetAnimationState(AnimationState state)
    {
        if (m_animation.OrNone() is not { } animation) return;
        // An animator trigger stays set until a transition uses it, so a leftover one could fire
        // after the new one.
        foreach (int trigger in s_triggers) animation.ResetTrigger(trigger);
        animation.SetTrigger(s_triggers[(int)state]);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool open = CanBeOpened();
        if (m_style.Exists()) m_style!.Selected = open;
        m_button.OrNone()?.SetEnabled(CanBeClicked());
        // A closed chest sets no trigger here and keeps its present animation.
        if (open) SetAnimationState(AnimationState.Highlighted);
        m_highlights.Activate(open);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetAnimationState(CanBeOpened() ? AnimationState.Highlighted : AnimationState.Normal);
    }
}
