/*
 * Draws one canvas of test pictures and texts, from top to bottom: a row for each of two shaders,
 * then masks, then a text in growing sizes. Build stores the builder and the canvas in fields
 * first, because the helpers place everything through them. Positions are plain numbers measured
 * from the left and top, so a taller block means moving the ones below it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery;

/// <summary>The effects of the interface's shaders on pictures and texts.</summary>
[SceneBuilder("Gallery.Shaders")]
sealed class ShaderGallery : ISceneBuilder
{
    const string TEXT = "Troops 1,239 · Zażółć gęślą jaźń · AVATAR Ελλάδα Привет";
    static readonly string[] s_pictures = ["icons/avatar/avatar_1", "icons/action/m_alliances", "icons/action/m_mails", "icons/alliancebuilding/Citadel"];

    SceneBuild _b = null!;
    SceneObject _canvas = null!;

    public IEnumerable<float> Build(SceneBuild b)
    {
        _b = b;
        _canvas = b.ScreenCanvas();
        b.Rect("Back", _canvas).Add<Image>(i => i.Color = Theme.Night800);

        Row("Ui/Default", 40);
        Row("Ui/Grey", 200);
        Masks(360);
        Sizes(560);
        yield return 1;
    }

    SceneObject Box(SceneObject parent, float left, float top, float width, float height) =>
        _b.Rect("Box", parent, r => r.PutAt(left, top, new(width, height)));

    /// <summary>
    /// With four pictures the full-size ones start at 340, 490, 640 and 790, and the half-size one
    /// at 940. That last one sits 32 lower, which centres 64 within 128, and is half transparent.
    /// All five share one material, so a change to it shows on the whole row.
    /// </summary>
    void Row(string shader, float top)
    {
        Label(shader, 40, top + 44, 30);
        var material = new Material(Shader.Find(shader));
        for (int i = 0; i < s_pictures.Length; i++)
            Picture(_canvas, s_pictures[i], 340 + i * 150, top, 128).Material = material;
        var sharp = Picture(_canvas, s_pictures[0], 340 + s_pictures.Length * 150, top + 32, 64);
        sharp.Material = material;
        sharp.Color = Color.White.Faded(0.5f);
    }

    Image Picture(SceneObject parent, string path, float left, float top, float size) =>
        Box(parent, left, top, size, size).Add<Image>(i => i.Sprite = BuiltIn.Load<Sprite>(path));

    void Masks(float top)
    {
        Label("Masks", 40, top + 44, 30);
        var shape = Picture(_canvas, "icons/alliancebuilding/Citadel", 340, top, 160);
        shape.Add<ShapeMask>(m => m.ShowShape = false);
        // The two coloured halves are children of the masked picture and together cover its 160 by
        // 160.
        Box(shape.SceneObject, 0, 0, 160, 80).Add<Image>(i => i.Color = Theme.Gold400);
        Box(shape.SceneObject, 0, 80, 160, 80).Add<Image>(i => i.Color = Theme.Turquoise400);
        var clip = Box(_canvas, 540, top + 20, 300, 100);
        clip.Add<RectMask>();
        // The first picture hangs over the left and top edges of the 300 by 100 clip, the second
        // over the right and bottom, so all four edges get to cut.
        Picture(clip, s_pictures[0], -30, -30, 128);
        Picture(clip, s_pictures[1], 230, 20, 128);
    }

    void Sizes(float top)
    {
        float[] sizes = [14, 18, 24, 32, 48, 72];
        foreach (float size in sizes)
        {
            Label(TEXT, 40, top, size);
            // Steps by 1.5 times the size while a label is 1.3 times high, so lines don't touch.
            // From 560 the lines start at 560, 581, 608, 644, 692 and 764.
            top += size * 1.5f;
        }
    }

    Text Label(string text, float left, float top, float size) => Box(_canvas, left, top, 1800, size * 1.3f).Add<Text>(t =>
    {
        t.Value = text;
        t.FontSize = size;
        t.Color = Theme.Sand100;
        t.Wrap = false;
    });
}
