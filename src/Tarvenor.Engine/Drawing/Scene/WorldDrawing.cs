namespace Tarvenor.Engine;

/// <summary>Draws all renderers in a view to the current render target.</summary>
static class WorldDrawing
{
    static readonly DrawList s_list = new();
    static readonly List<Renderer> s_appeared = [];

    static WorldDrawing() => Statics.OnReset(s_appeared.Clear);

    /// <summary>Call this before setting the render target, because shadows need their own one.
    /// `eye` is the camera's own view, even for a reflection.</summary>
    public static void Prepare(in CameraView eye, in CameraView view, int layers, Vector2 pixels)
    {
        if (!Host.Gpu.Draws) return;
        var sun = Light.Nearest(LightKind.Directional, eye.Position, layers);
        SunShadow.Draw(eye, layers, sun);
        WorldValues.Set(view, pixels, sun, Light.Nearest(LightKind.Point, eye.Position, layers));
    }

    public static void Draw(in CameraView view, int layers, ShaderReplacement? replacement = null)
    {
        s_list.Clear();
        foreach (var renderer in Renderer.All)
        {
            if ((Layers.Bit(renderer.SceneObject.Layer) & layers) == 0 || renderer.IsOnCanvas || !view.Sees(renderer.Bounds)) continue;
            if (!view.IsMirrored && renderer.Appears()) s_appeared.Add(renderer);
            if (Host.Gpu.Draws) renderer.AddTo(s_list, view.Position);
        }
        s_list.Draw(mirrored: view.IsMirrored, replacement: replacement);
    }

    /// <summary>Draws the particles and meshes of a canvas with the light of the last `Prepare`.</summary>
    public static void Draw(List<Renderer> things, in CameraView view)
    {
        s_list.Clear();
        WorldValues.SetView(view);
        foreach (var renderer in things)
        {
            if (!renderer.IsOnCanvas || !view.Sees(renderer.Bounds)) continue;
            if (renderer.Appears()) s_appeared.Add(renderer);
            renderer.AddTo(s_list, view.Position);
        }
        s_list.Draw();
    }

    /// <summary>Called after drawing, because the callbacks may add or remove renderers.</summary>
    public static void TellAppeared()
    {
        for (int i = 0; i < s_appeared.Count; i++)
        {
            if (!s_appeared[i].Exists()) continue;
            var fellows = ComponentLists.Rent();
            s_appeared[i].GetAll(fellows);
            foreach (var c in fellows)
                if (c.Is(ObjectState.Woken)) c.Run(Hook.BecameVisible);
            ComponentLists.Return(fellows);
        }
        s_appeared.Clear();
    }
}
