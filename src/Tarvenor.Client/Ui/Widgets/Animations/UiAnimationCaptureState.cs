/*
 * Keeps one object's values from before its animations, where null means that no configuration
 * changes the value and `Restore` must leave it alone. `Capture` has to run before the first
 * animation starts, once for each configuration. `Restore` keeps what was captured, so it can be
 * called again and again.
 */
namespace Tarvenor.Ui.Widgets.Animations;

/// <summary>The values that an object had before it was animated, so that they can be restored. Only values that an animation changes are captured.</summary>
public sealed class UiAnimationCaptureState(SceneObject thing)
{
    Vector3? m_position, m_scale;
    Vector2? m_anchoredPosition;
    float? m_alpha;
    Color? m_color;
    Quaternion? m_rotation;
    AuthoredEvent? m_restoreEvent;

    Graphic? Graphic => thing.GetInChildren<Graphic>(inactive: true);

    /// <summary>The first configuration that changes a value counts.</summary>
    public void Capture(UiAnimationConfig config)
    {
        var transform = thing.Transform;
        // An object without a group counts as opaque: the animation will add a group, and
        // `Restore` then sets that to 1.
        if (config.m_useAlpha) m_alpha ??= thing.Get<CanvasGroup>()?.Alpha ?? 1;
        if (config.m_usePosition && config.m_positionIsRectTransform) m_anchoredPosition ??= thing.Rect!.AnchoredPosition;
        else if (config.m_usePosition) m_position ??= transform.Position;
        if (config.m_useScale) m_scale ??= transform.LocalScale;
        if (config.m_useColor && Graphic is { } graphic) m_color ??= UiAnimation.ColorAtRest(graphic);
        if (config.m_useRotation) m_rotation ??= transform.Rotation;
        if (config.m_useEvent && config.m_useRestoreEvent) m_restoreEvent ??= config.m_restoreEvent;
    }

    public void Restore()
    {
        if (!thing.Exists()) return;
        var transform = thing.Transform;
        if (m_alpha is { } alpha && thing.Get<CanvasGroup>() is { } group) group.Alpha = alpha;
        // Only x and y go back, the present depth stays: a captured (10, 20, 0) at depth 5 becomes
        // (10, 20, 5). An object placed by a layout group is left to that group.
        if (m_position is { } position && !IsPlacedByLayout) transform.Position = position with { Z = transform.Position.Z };
        if (m_anchoredPosition is { } anchored) thing.Rect!.AnchoredPosition = anchored;
        if (m_scale is { } scale) transform.LocalScale = scale;
        if (m_color is { } color && Graphic is { } graphic) graphic.Color = color;
        if (m_rotation is { } rotation) transform.Rotation = rotation;
        m_restoreEvent?.Invoke();
    }

    bool IsPlacedByLayout => thing.Get<LayoutElement>() is { Ignore: false } && thing.Transform.Parent?.Get<LayoutGroup>() != null;
}
