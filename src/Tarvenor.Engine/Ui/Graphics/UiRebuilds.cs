namespace Tarvenor.Engine;

/// For profilers: reports which elements of the interface ask to be laid out or meshed again.
public static class UiRebuilds
{
    static UiRebuilds() => Statics.OnReset(() => LayoutRequested = MeshRequested = null);

    public static event Action<RectTransform>? LayoutRequested, MeshRequested;

    internal static void NoteLayout(RectTransform rect) => LayoutRequested?.Invoke(rect);

    internal static void NoteMesh(Graphic graphic)
    {
        if (MeshRequested != null && graphic.IsActiveAndEnabled && graphic.SceneObject.Rect is { } rect) MeshRequested(rect);
    }
}
