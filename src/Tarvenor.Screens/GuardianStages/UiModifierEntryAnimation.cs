using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Animates the card of a bonus: fades it in, counts its value up and flies it to the same bonus elsewhere.</summary>
public sealed class UiModifierEntryAnimation : UiView
{
    [Authored] public UiSkillTabModifierEntry m_baseSkillTabModifierEntry;
    [Authored] public UiAnimationController? m_flyToAnimationController, m_fadeInAnimationController, m_emphasizeAnimationController;
    [Authored] public UiNumberCounterAnimation? m_numberCounterAnimation;
    [Authored] public CanvasGroup m_fadeInCanvasGroup;
    [Authored] public SceneObject? m_newLabel;

    public ModifierData? ModifierData => m_baseSkillTabModifierEntry.ModifierData;

    public void ShowNewLabel(bool isNew) => m_newLabel?.SetActive(isNew);
    public void DeactivateButton() => m_baseSkillTabModifierEntry.DeactivateButton();
    public void Emphasize() => m_emphasizeAnimationController?.Play();

    public void SetValue(string text)
    {
        m_numberCounterAnimation?.Stop();
        m_baseSkillTabModifierEntry.m_value.Value = text;
    }

    /// <summary>Animates the value from the old to the new one.</summary>
    /// <param name="duration">In seconds.</param>
    public void SetModifierValue(float oldAbsolute, float oldRelative, float absolute, float relative, float duration, UiModifierTarget target) =>
        m_numberCounterAnimation?.CountModifier(oldAbsolute, oldRelative, absolute, relative, duration, target);

    /// <param name="delay">In seconds.</param>
    public void FadeIn(float delay)
    {
        if (m_fadeInAnimationController is not { } animation) return;
        m_fadeInCanvasGroup.Alpha = 0;
        if (delay > 0) DelayedCall(delay, () => animation.Play());
        else animation.Play();
    }

    /// <summary>Flies to the card with the same bonus below the parent. The original card becomes invisible but keeps its place in the layout.</summary>
    public void FlyToSimilar(SceneObject parentToSearch, SceneObject temporaryParent)
    {
        if (m_flyToAnimationController is not { } flight || ModifierData is not { } own) return;
        List<UiSkillTabModifierEntry> cards = [];
        parentToSearch.GetAllInChildren(cards);
        if (cards.Find(card => card.ModifierData is { } other && IsSame(own, other)) is { } similar)
        {
            flight.FlyTo(similar.SceneObject, temporaryParent, destroyAtEnd: true);
            similar.Get<UiModifierEntryAnimation>()?.Emphasize();
        }
        m_fadeInCanvasGroup.Alpha = 0;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_emphasizeAnimationController?.StopAllAnimations(completeImmediately: true);
        m_flyToAnimationController?.StopAllAnimations(completeImmediately: true);
    }

    static bool IsSame(ModifierData a, ModifierData b) =>
        (a.Target, a.m_isLocked, a.m_isCityModifier, a.GetRelative(), a.GetAbsolute()) ==
        (b.Target, b.m_isLocked, b.m_isCityModifier, b.GetRelative(), b.GetAbsolute());
}
