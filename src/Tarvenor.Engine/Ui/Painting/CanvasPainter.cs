/*
 * Draws the canvases in Canvases.Roots in list order, either through a camera or, if no main
 * camera shows the interface, directly. For each root it walks the list of draws, and renews the
 * mesh, matrices and clip area only where the canvas or clip differs from that of the quads
 * before. A draw without quads stands for the Things of its canvas and goes to WorldDrawing. Masks
 * work through the stencil, whose level comes from the draw.
 */
using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Renders the draws of canvases.</summary>
static class CanvasPainter
{
    static readonly int s_toPicture = Shader.Id("uToPicture"), s_toOutermost = Shader.Id("uToOutermost"),
        s_clip = Shader.Id("_ClipRect"), s_texture = Shader.Id("_MainTex");
    static readonly Vector4 s_everywhere = new(-1e6f, -1e6f, 1e6f, 1e6f);

    /// <summary>Renders the canvases of a camera: all screen canvases for the interface's camera, and otherwise the world canvases of its scene.</summary>
    public static void Paint(Camera camera, in Matrix4x4 toPicture)
    {
        if (!Host.Gpu.Draws) return;
        var view = camera.View();
        for (int i = 0; i < Canvases.Roots.Count; i++)
            if (Shows(camera, Canvases.Roots[i])) Paint(Canvases.Roots[i], toPicture, view);
    }

    /// <summary>Renders the screen canvases of a scene that has no camera for them.</summary>
    public static void PaintWithoutCamera()
    {
        // A main camera that shows the interface covers the screen canvases through Paint, so
        // drawing them here too would repeat them.
        if (!Host.Gpu.Draws || Camera.Main is { ShowsUi: true }) return;
        float height = Canvas.WorldHeight / 2;
        // Half the world height becomes 1. On a screen of 1920 by 1080, x is scaled by 0.5625 /
        // height, so that a unit is equally long in both directions.
        var toPicture = Matrix4x4.CreateScale((float)Screen.Height / Screen.Width / height, 1 / height, 0);
        var view = new CameraView(Matrix4x4.Identity, toPicture);
        WorldValues.SetTime();
        Host.Gpu.DrawInto(null);
        for (int i = 0; i < Canvases.Roots.Count; i++)
            if (Canvases.Roots[i].Outermost.Mode == CanvasMode.Screen) Paint(Canvases.Roots[i], toPicture, view);
    }

    static bool Shows(Camera camera, Canvas root)
    {
        var outermost = root.Outermost;
        if (outermost.Mode == CanvasMode.Screen) return camera.ShowsUi && camera == Camera.Main;
        // A world canvas with its own camera appears only in that one. Otherwise the culling mask
        // decides, by the layer of the outermost canvas, and cameras for the interface skip it.
        return outermost.Camera is { } own ? own == camera : !camera.ShowsUi && (camera.CullingMask & Layers.Bit(outermost.SceneObject.Layer)) != 0;
    }

    static void Paint(Canvas root, in Matrix4x4 toPicture, in CameraView view)
    {
        // With the row vectors of System.Numerics the left matrix applies first: the outermost
        // canvas to the world, then the world to the picture.
        var outermostToPicture = root.Outermost.Transform.World * toPicture;
        Canvas? canvas = null;
        IGpuMesh mesh = null!;
        Matrix4x4 placement = default, canvasToPicture = default;
        RectMask? clip = null;
        var area = s_everywhere;
        foreach (ref readonly var draw in CollectionsMarshal.AsSpan(root.Draws))
        {
            if (draw.QuadCount == 0)
            {
                WorldDrawing.Draw(draw.Canvas.Things, view);
                continue;
            }
            // If a canvas returns after another one, Renew runs again, but its touched ranges are
            // already cleared, so it has nothing to upload.
            if (draw.Canvas != canvas)
            {
                canvas = draw.Canvas;
                placement = canvas.DrawnPlacement;
                canvasToPicture = placement * outermostToPicture;
                mesh = canvas.Mesh.Card.Renew(canvas.Mesh);
            }
            if (draw.Clip != clip)
            {
                clip = draw.Clip;
                area = clip == null ? s_everywhere : Edges(clip.Area, root.Outermost);
            }
            // Open draws the graphic first and then its quads again with the mask shader, which
            // raises the stencil. Close only lowers it, without drawing the graphic.
            if (draw.Step is MaskStep.None or MaskStep.Open)
                Draw(ShaderProgram.Of(draw.Material), draw, mesh, placement, canvasToPicture, area, draw.Masks == 0 ? StencilUse.None : StencilUse.Inside);
            if (draw.Step != MaskStep.None)
                Draw(ShaderProgram.Of(MaskShader), draw, mesh, placement, canvasToPicture, area,
                    draw.Step == MaskStep.Close ? StencilUse.Lower : StencilUse.Raise);
        }
    }

    static Shader MaskShader => field ??= Shader.Find("Ui/Mask");

    static void Draw(ShaderProgram program, in CanvasDraw draw, IGpuMesh mesh, in Matrix4x4 placement,
        in Matrix4x4 toPicture, in Vector4 clip, StencilUse stencil)
    {
        var gpu = Host.Gpu;
        program.Use(draw.Material);
        gpu.Set(program.Slot(s_toPicture), toPicture);
        gpu.Set(program.Slot(s_toOutermost), placement);
        gpu.Set(program.Slot(s_clip), clip);
        // without a texture of the graphic, the material's own one is used
        if (draw.Texture != Texture.White || draw.Material.MainTexture == null) gpu.Set(program.Slot(s_texture), draw.Texture.OnCard());
        gpu.State(program.State with { Stencil = stencil, StencilLevel = draw.Masks });
        // A quad has six indices, so five quads from quad 10 on are the 30 indices from 60 on.
        gpu.Draw(mesh, draw.FirstQuad * 6, draw.QuadCount * 6);
    }

    /// <summary>In the order left, bottom, right, top. Pixels that lie partly inside are drawn, because icons and borders at the edge end in them.</summary>
    static Vector4 Edges(Rect r, Canvas outermost)
    {
        const float almostHalf = 0.49f;     // a pixel counts as inside if its centre is
        // The margin is in canvas units: at a scale factor of 2 it is 0.245. An empty area gets
        // none, because it would otherwise let a strip of pixels through.
        float more = outermost.Mode == CanvasMode.Screen && r is { Width: > 0, Height: > 0 } ? almostHalf / outermost.ScaleFactor : 0;
        return new(r.X - more, r.Y - more, r.X + r.Width + more, r.Y + r.Height + more);
    }
}
