namespace Tarvenor.Engine;

/// <summary>Reports to profilers which elements cause a new layout or mesh.</summary>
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
