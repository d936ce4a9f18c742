/*
 * Applies shadow, outline, gradient and animator to an object. Each property yields its own value
 * or else the parent style's, so null means that neither sets it. ApplyToGameObject handles these
 * components first and then leaves the rest to the base class.
 */
using Tarvenor.Ui.Widgets.Effects;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>The effects of a graphic. Unlike other properties, an effect that the style does not set is switched off.</summary>
public class UiComponentStyle : UiRectTransformStyle
{
    public Color? ShadowColor { get => field ?? Inherited?.ShadowColor; init; }
    public Vector2? ShadowDistance { get => field ?? Inherited?.ShadowDistance; init; }
    /// <summary>The outline is only drawn if both colour and size are set.</summary>
    public Color? OutlineColor { get => field ?? Inherited?.OutlineColor; init; }
    public Vector2? OutlineSize { get => field ?? Inherited?.OutlineSize; init; }
    public Color? GradientColorTop { get => field ?? Inherited?.GradientColorTop; init; }
    public Color? GradientColorCenter { get => field ?? Inherited?.GradientColorCenter; init; }
    public Color? GradientColorBottom { get => field ?? Inherited?.GradientColorBottom; init; }
    public StyleAsset<AnimatorController>? Animator { get => field ?? Inherited?.Animator; init; }

    UiComponentStyle? Inherited => ParentStyle<UiComponentStyle>();

    public override void ApplyToGameObject(SceneObject target)
    {
        ApplyGradient(target);
        // Without a distance the check uses (1, 1), so a visible colour alone is enough for a
        // shadow, and the effect keeps the distance it has.
        if (EnableComponent<UiShadowEffect>(target, Shows(ShadowColor, ShadowDistance ?? Vector2.One)) is { } shadow)
            Apply(shadow, ShadowColor, ShadowDistance);
        if (EnableComponent<UiOutlineEffect>(target, Shows(OutlineColor, OutlineSize)) is { } outline) Apply(outline, OutlineColor, OutlineSize);
        // An Animator that is not set skips this line, so the component stays as it is.
        if (Animator is { Asset: var controller } && EnableComponent<Animator>(target, controller != null) is { } animator) animator.Controller = controller;
        base.ApplyToGameObject(target);
    }

    void ApplyGradient(SceneObject target)
    {
        // One colour is enough. With only the top set to red, the bottom becomes white and the
        // centre colour is not used.
        bool hasGradient = (GradientColorTop ?? GradientColorCenter ?? GradientColorBottom) != null;
        if (EnableComponent<UiGradientColorModifier>(target, hasGradient) is not { Enabled: true } gradient) return;
        gradient.m_colorTop = GradientColorTop ?? Color.White;
        gradient.m_colorBottom = GradientColorBottom ?? Color.White;
        gradient.m_colorCenter = GradientColorCenter ?? Color.White;
        gradient.m_useCenterColor = GradientColorCenter != null;
        gradient.NotifyDirty();
    }

    /// <summary>
    /// Comparing null gives false, so a missing colour or distance hides the effect just as alpha 0
    /// or a distance of (0, 0) does.
    /// </summary>
    static bool Shows(Color? color, Vector2? distance) => color?.A > 0 && distance?.LengthSquared() > 0;

    static void Apply(UiShadowEffectBase effect, Color? color, Vector2? distance) =>
        (effect.EffectColor, effect.EffectDistance) = (color ?? effect.EffectColor, distance ?? effect.EffectDistance);
}
