namespace Tarvenor.Tutorial;

/// An image that lets the pointer through at some points of the screen.
public sealed class TutorialClickSurface : Image
{
    public Func<Vector2, bool>? HasGapAt { get; set; }

    public override bool HitTest(Vector2 screen, Camera? camera) => base.HitTest(screen, camera) && HasGapAt?.Invoke(screen) != true;
}
