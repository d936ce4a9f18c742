/*
 * Draws the due cameras in order of depth. DrawAll merges the enabled cameras with the requested
 * ones and passes each to Draw through TryDraw, whereas Camera.Render calls Draw directly, so an
 * exception there reaches its caller. Draw runs the hooks, the world, the hooks again and then the
 * image effects, with a rented picture in between when the target cannot be drawn to directly.
 */
namespace Tarvenor.Engine;

/// <summary>Renders the cameras: callbacks before rendering, the world, callbacks after it, and the image effects.</summary>
static class CameraLoop
{
    static readonly List<Camera> s_requested = [], s_due = [];
    static readonly HashSet<string> s_faults = [];

    static CameraLoop() => Statics.OnReset(() =>
    {
        s_requested.Clear();
        s_faults.Clear();
    });

    public static void Request(Camera camera)
    {
        if (!s_requested.Contains(camera)) s_requested.Add(camera);
    }

    /// <summary>Sorted by depth. Cameras with the same depth render in the order in which they were enabled.</summary>
    public static void DrawAll(List<Camera> on)
    {
        s_due.Clear();
        foreach (var camera in on) Insert(camera);
        // An enabled camera is already in the list, so a request for it adds nothing.
        foreach (var camera in s_requested)
            if (camera.Exists() && !camera.IsActiveAndEnabled) Insert(camera);
        // Cleared before drawing, so a request made by a hook during this pass is kept for the
        // next one.
        s_requested.Clear();
        // Callbacks of an earlier camera may destroy a later one, so existence is checked again
        // just before its turn.
        for (int i = 0; i < s_due.Count; i++)
            if (s_due[i].Exists()) TryDraw(s_due[i]);
        SparePictures.DropOld();
    }

    /// <summary>An exception in one camera does not affect the others. It would occur in each frame, but is reported only once.</summary>
    static void TryDraw(Camera camera)
    {
        try
        {
            Draw(camera);
        }
        catch (Exception e)
        {
            if (s_faults.Add(e.Message)) EngineLog.Report(e, camera);
        }
    }

    public static void Draw(Camera camera)
    {
        List<Component> fellows = ComponentLists.Rent(), effects = ComponentLists.Rent();
        camera.GetAll(fellows);
        // The hooks run before the effects are collected and the target is read, so they can still
        // change both for this picture.
        TellHooks(fellows, camera, before: true);
        foreach (var c in fellows)
            if (c is IImageEffect && c.IsActiveAndEnabled) effects.Add(c);

        var target = camera.Target;
        int samples = target?.Antialiasing ?? camera.Antialiasing;
        // For example, a window camera with 4 samples and no effects draws into a rented picture,
        // which is then copied to the window.
        bool isDirect = effects.Count == 0 && (target != null || samples == 1);        // the window itself has one sample per pixel
        var picture = isDirect ? target : SparePictures.Rent(camera.PixelWidth, camera.PixelHeight, WorldValues.IsLinear, samples);
        DrawWorld(camera, picture, isFinished: effects.Count == 0);
        // These hooks come before the effects, so LinearPicture has reset its global value by the
        // time the effects' shaders run.
        TellHooks(fellows, camera, before: false);
        if (effects.Count > 0) RunEffects(effects, picture!, target);
        else if (!isDirect)
        {
            Graphics.Blit(picture!, target);
            SparePictures.Return(picture!);
        }

        ComponentLists.Return(effects);
        ComponentLists.Return(fellows);
        WorldDrawing.TellAppeared();
        Camera.RaiseRendered(camera);
    }

    static void DrawWorld(Camera camera, RenderTexture? picture, bool isFinished)
    {
        var view = camera.View();
        WorldDrawing.Prepare(view, view, camera.CullingMask, new(camera.PixelWidth, camera.PixelHeight));
        var frame = picture?.Frame(forScene: true);
        // The interface goes over what the window already shows, so that is copied into the rented
        // picture first.
        if (camera.KeepsPicture && frame != null) Host.Gpu.Copy(null, frame);
        Host.Gpu.DrawInto(frame);
        Host.Gpu.Clear(camera.KeepsPicture ? null : camera.Background);
        WorldDrawing.Draw(view, camera.CullingMask, camera.Replacement);
        CanvasPainter.Paint(camera, view.ViewProjection);
        if (frame == null) return;
        if (isFinished && camera.Background.A == 1) Host.Gpu.MakeOpaque();         // the world's shaders leave marks for effects in the opacity
        Host.Gpu.Finish(frame);
    }

    /// <summary>Each effect receives the result of the previous one. The last one renders to the camera's target.</summary>
    static void RunEffects(List<Component> effects, RenderTexture picture, RenderTexture? target)
    {
        // Each source is returned once it has been read. With two effects, the first draws from
        // the given picture into a rented one, and the second from that into the target, which is
        // never returned.
        for (int i = 0; i < effects.Count; i++)
        {
            var next = i == effects.Count - 1 ? target : SparePictures.Rent(picture.Width, picture.Height, linear: false, antialiasing: 1);
            try
            {
                ((IImageEffect)effects[i]).OnImage(picture, next);
            }
            catch (Exception e)
            {
                EngineLog.Report(e, effects[i]);
                // A plain copy stands in for the failed effect, so the next effect or the target
                // still gets a picture.
                Graphics.Blit(picture, next);
            }
            SparePictures.Return(picture);
            picture = next!;
        }
    }

    static void TellHooks(List<Component> fellows, Camera camera, bool before)
    {
        foreach (var c in fellows)
        {
            if (c is not ICameraHooks hooks || !c.IsActiveAndEnabled) continue;
            try
            {
                if (before) hooks.OnBeforeRender(camera);
                else hooks.OnAfterRender(camera);
            }
            catch (Exception e)
            {
                EngineLog.Report(e, c);
            }
        }
    }

    static void Insert(Camera camera)
    {
        // Stops at an equal depth, which keeps the order of insertion: with depths 0, 1 and 2
        // present, another 1 goes to index 2.
        int at = s_due.Count;
        while (at > 0 && s_due[at - 1].Depth > camera.Depth) at--;
        s_due.Insert(at, camera);
    }
}
