using Tarvenor.CityScene.Buildings;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// Keeps something over a building of the city, after the camera has moved. It comes and goes softly, and fades where the building turns away.
[LateOrder(30)]
public sealed class UiOverlay3DMarker : Component
{
    const float FADE_SECONDS = 0.25f, SMALLEST = 0.6f;
    /// Before it goes, the player sees for a moment that the work is done.
    const float CLOSE_DELAY = 0.4f;
    /// Fainter than this, it takes no clicks from what is seen through it.
    const float LEAST_TOUCHABLE = 0.3f;

    [Authored] public CanvasGroup m_canvasGroup;
    /// Beside the door, not over the roof.
    [Authored] public bool m_isAtLockedPosition;

    Building? m_target;
    float m_visibility;
    /// 0 to 1, and beyond while it waits to go.
    float m_presence;
    bool m_awaitingDestroy;

    public void Open(Building target, bool instant)
    {
        (m_target, m_presence) = (target, instant ? 1 : 0);
        SceneObject.SetActive(true);
        Follow();
        Show();
    }

    public void Remove()
    {
        (m_awaitingDestroy, m_presence) = (true, 1 + CLOSE_DELAY / FADE_SECONDS);
        if (!SceneObject.ActiveInHierarchy) Life.Destroy(SceneObject);
    }

    protected override void OnLateFrame()
    {
        if (!UiOverlay3DHelper.SkipUpdate) Follow();
        if (m_awaitingDestroy) m_presence -= Time.Delta / FADE_SECONDS;
        else m_presence = Math.Min(1, m_presence + Time.Delta / FADE_SECONDS);
        Show();
        if (m_presence < 0) Life.Destroy(SceneObject);
    }

    void Follow()
    {
        if (m_target.OrNone() is not { } target) return;
        var place = target.Transform.ToWorld(m_isAtLockedPosition ? target.GetLockedPosition() : target.GetOverlayPosition());
        UiOverlay3DHelper.ApplyToRectTransform(SceneObject.Rect!, place);
        m_visibility = UiOverlay3DHelper.GetVisibility(place);
    }

    void Show()
    {
        float presence = Maths.Clamp01(m_presence);
        m_canvasGroup.Alpha = m_visibility * presence;
        m_canvasGroup.BlocksPointer = m_canvasGroup.Alpha > LEAST_TOUCHABLE;
        Transform.LocalScale = new(Maths.Lerp(SMALLEST, 1, presence));
    }
}
