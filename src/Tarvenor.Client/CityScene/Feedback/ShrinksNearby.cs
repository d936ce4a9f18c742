using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.CityScene.Feedback;

/// <summary>Shrinks a sign while the camera is near, so that it does not cover the close-up of a neighbouring building.</summary>
public sealed class ShrinksNearby : Component
{
    /// <summary>From this distance on, the sign has its full size.</summary>
    [Authored] public float m_distance = 1;

    protected override void OnFrame()
    {
        if (UiManager.Instance?.GetSceneCamera() is { } camera)
            Transform.LocalScale = new(Math.Min(1, Vector3.Distance(camera.Transform.Position, Transform.Position) / m_distance));
    }
}
