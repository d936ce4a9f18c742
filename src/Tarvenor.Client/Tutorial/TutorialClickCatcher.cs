using Tarvenor.Core;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Cameras;

namespace Tarvenor.Tutorial;

/// <summary>Takes all input while it is active, and passes the touches on one target on to it. It lets the pointer through to other controls that do what
/// the step asks for. The player may still drag and zoom the world map.</summary>
[LateOrder(40)]
public sealed class TutorialClickCatcher : UiView, IPointerClick, IPointerShape
{
    /// <summary>A touch that comes earlier was not meant for what the step shows: it may be the second half of a double click.</summary>
    public const double SECONDS_UNTIL_READY = 0.4;
    /// <summary>In pixels. A longer movement drags the map.</summary>
    const float LONGEST_CLICK = 20;
    const float FADE_SECONDS = 0.25f;

    readonly PointerEvent m_simulatedEventData = new();
    SceneObject? m_target;
    Canvas? m_targetCanvas;
    bool m_isUi, m_isMeant, m_wasTouch, m_wasInputWasInsideTarget, m_hitSceneImageOnTouchdown;
    double m_targetSince;
    Vector2 m_lastTouchPosition;
    WmMoveCamera? m_wmMoveCamera;
    LoadingIndicator? m_loadingIndicator;

    [Inject] public TutorialStepCompletedSignal TutorialStepCompletedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    /// <summary>What the player picks in the city or on the map.</summary>
    [Authored] public UiScenePicker m_scenePicker;
    [Authored] public UiImageStyle m_color;
    /// <summary>Covers the screen.</summary>
    [Authored] public TutorialClickSurface m_image;

    /// <summary>Returns whether the player may use this control, which lies behind the catcher, although it is not the target.</summary>
    public Func<SceneObject, bool>? LetsThrough { get; set; }
    /// <summary>Raised when the player has clicked something that has no effect now.</summary>
    public event Action? Missed;

    public bool IsHighlighting => m_target != null;
    bool IsLoading => m_loadingIndicator.OrNone()?.SceneObject.ActiveSelf == true;
    bool IsReady => Time.Now >= m_targetSince + SECONDS_UNTIL_READY;

    /// <summary>Dims the screen around the target, or lets it be seen as it is.</summary>
    public void UseColor(bool show) => m_image.Color = show ? m_color.Color ?? Color.Clear : Color.Clear;

    /// <summary>The first target of a step counts.</summary>
    /// <param name="isUi">False for a thing of the city or the map.</param>
    public void SetTarget(SceneObject target, bool isUi)
    {
        if (m_target != null) return;
        (m_target, m_isUi, m_targetSince) = (target, isUi, Time.Now);
        m_targetCanvas = isUi ? target.GetInParents<Canvas>(inactive: true) : null;
    }

    public void Disable()
    {
        m_target = null;
        m_isMeant = m_wasInputWasInsideTarget = m_wasTouch = false;
        m_wmMoveCamera = null;          // it may still be dragging the map, which would jump to the next touch
        SceneObject.SetActive(false);
    }

    /// <summary>A tap on a thing of the scene counts as picking it.</summary>
    public void OnPointerClick(PointerEvent e)
    {
        if (m_target.Exists() && (m_isUi ? IsInsideBounds(e.Position) : IsOnSceneTarget(e.Position)))
        {
            if (!m_isUi && IsReady) m_scenePicker.CallbackScenodePicked?.Invoke(m_target);
        }
        else if (e.Clicks == 1 && Vector2.Distance(e.PressPosition, e.Position) < LONGEST_CLICK) Missed?.Invoke();
    }

    public PointerShape ShapeAt(PointerEvent e) =>
        m_target.Exists() && (m_isUi ? IsInsideBounds(e.Position) : IsOnSceneTarget(e.Position)) ? PointerShape.Hand : PointerShape.Arrow;

    protected override void OnWake()
    {
        base.OnWake();
        m_image.HasGapAt = HasGapAt;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_loadingIndicator = Transform.Root.SceneObject.GetInChildren<LoadingIndicator>(inactive: true);
    }

    protected override void OnFrame()
    {
        bool isPressed = ReadTouch();
        CheckMoveWmCamera();
        if (m_target != null && m_isUi)
        {
            if (!m_target.Exists() || !m_target.ActiveInHierarchy || m_targetCanvas.OrNone() is { Enabled: false })
            {
                TutorialStepCompletedSignal.Dispatch();         // its dialog was closed, for instance
                return;
            }
            PassOn(m_target, isPressed);
        }
        m_wasTouch = isPressed;
    }

    /// <summary>The target may still be moving with its window, or with the view of the city.</summary>
    protected override void OnLateFrame()
    {
        if (m_target.OrNone() is not { } target) return;
        if (target.Rect is { } control) m_image.Window = WindowAround(control);
        else if (target.GetInChildren<Collider>() is { } body && UiManager.GetSceneCamera() is { } camera) m_image.Window = WindowAround(body.Bounds, camera);
        m_image.Renderer.Alpha = Maths.Clamp01((float)(Time.Now - m_targetSince) / FADE_SECONDS);
    }

    Rect WindowAround(RectTransform control)
    {
        Vector2 At(Vector2 corner) => m_image.SceneObject.Rect!.ToLocal(control.ToWorld(new(corner, 0))).AsVector2();
        return Rect.FromMinMax(At(control.Rect.Min), At(control.Rect.Max));
    }

    Rect WindowAround(Bounds body, Camera camera)
    {
        Span<Vector3> corners = stackalloc Vector3[8];
        for (int i = 0; i < corners.Length; i++) corners[i] = camera.ToViewport(body.Min + body.Size * new Vector3(i & 1, i >> 1 & 1, i >> 2));
        var (seen, area) = (Bounds.Of(corners), m_image.SceneObject.Rect!.Rect);
        return Rect.FromMinMax(area.Min + seen.Min.AsVector2() * area.Size, area.Min + seen.Max.AsVector2() * area.Size);
    }

    /// <summary>Whether a finger or the mouse button is down. The mouse wheel makes touches, too, but presses nothing.</summary>
    bool ReadTouch()
    {
        if (Input.TouchCount == 0 || Input.GetTouch(0) is not { Synthetic: false } touch) return false;
        m_simulatedEventData.Position = m_lastTouchPosition = touch.Position;
        if (touch.Phase == TouchPhase.Began) m_isMeant = IsReady && IsInFront(touch.Position);
        else if (touch.Phase == TouchPhase.Cancelled) m_isMeant = false;            // another window has the focus
        return m_isMeant && touch.Phase < TouchPhase.Ended && !IsLoading;
    }

    void PassOn(SceneObject target, bool isPressed)
    {
        if (EventSystem.Current is not { } events) return;
        bool isInside = !IsLoading && IsInsideBounds(m_lastTouchPosition);
        if (isInside != m_wasInputWasInsideTarget)
        {
            m_wasInputWasInsideTarget = isInside;
            if (isInside) events.Send<IPointerEnter>(target, m_simulatedEventData);
            else events.Send<IPointerExit>(target, m_simulatedEventData);
        }
        if (isPressed == m_wasTouch) return;
        if (isPressed)
        {
            if (isInside) events.Send<IPointerDown>(target, m_simulatedEventData);
            return;
        }
        m_wasTouch = false;                 // the click may end the step, and with it this touch
        events.Send<IPointerUp>(target, m_simulatedEventData);
        if (isInside && m_isMeant) events.Send<IPointerClick>(target, m_simulatedEventData);
    }

    bool HasGapAt(Vector2 point) => m_isUi && m_target.Exists() && IsReady && !IsLoading && !IsInsideBounds(point)
        && EventSystem.FrontMostBehind(m_image.Canvas!, point) is { } control && LetsThrough?.Invoke(control) == true;

    /// <summary>False on a message box, which lies above the tutorial.</summary>
    bool IsInFront(Vector2 point) => EventSystem.FrontMost(point)?.GetInParents<Canvas>() == m_image.Canvas;

    bool IsInsideBounds(Vector2 point) =>
        m_target.OrNone()?.Rect is { } rect && Rects.ScreenToLocal(rect, point, camera: null, out var local) && rect.Rect.Contains(local);

    bool IsOnSceneTarget(Vector2 point)
    {
        if (!m_target.Exists() || UiManager.GetSceneCamera() is not { } camera) return false;
        if (!Picking.Cast(camera.ScreenPointToRayResolutionInvariant(point), float.PositiveInfinity, out var hit)) return false;
        for (var t = hit.Collider.Transform; t != null; t = t.Parent)
            if (t.SceneObject == m_target) return true;
        return false;
    }

    /// <summary>A touch that began while a window was open does not move the map.</summary>
    void CheckMoveWmCamera()
    {
        if (DialogManager is { HasOpenDialogs: true } || OverlayStack?.IsOpen(OverlayType.PalaceUpgrade) == true || GetMoveCamera() is not { } mover) return;
        if (Input.TouchCount == 0) m_hitSceneImageOnTouchdown = false;
        else if (!m_wasTouch) m_hitSceneImageOnTouchdown = true;
        mover.Update(m_hitSceneImageOnTouchdown ? Input.TouchCount : 0, PositionOf(0), PositionOf(1));
    }

    WmMoveCamera? GetMoveCamera()
    {
        if (!ApplicationModel.OnMap || UiManager.GetSceneCamera()?.Get<IWmCameraControllerExtended>() is not { } controller) return null;
        if (m_wmMoveCamera != null) return m_wmMoveCamera;
        m_wmMoveCamera = new();
        m_wmMoveCamera.Initialize(controller);
        return m_wmMoveCamera;
    }

    static Vector2 PositionOf(int touch) => touch < Input.TouchCount ? Input.GetTouch(touch).Position : Vector2.Zero;
}
