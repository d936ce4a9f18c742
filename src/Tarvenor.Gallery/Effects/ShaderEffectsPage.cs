/*
 * Builds a gallery page of cards where a shader draws the look and the graphic supplies what the
 * shader reads. AddCards runs four groups; each makes its cards with the base page's helpers,
 * assigns a material and, for most pictures, adds a component that puts extra data on the same
 * object. Materials come from Of, which enables keywords by name, or from Fx, which switches on
 * features of "Ui/Fx" through float properties. Each call creates a new material, so graphics
 * share one only where a local variable is used again.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Effects;
using Tarvenor.Ui.Widgets.VertexData;
using static Tarvenor.Ui.Widgets.VertexData.ShaderKeywords;

namespace Tarvenor.Gallery.Effects;

[SceneBuilder("Gallery.EffectShaders")]
sealed class ShaderEffectsPage() : EffectPage("Effects that feed a shader")
{
    protected override void AddCards()
    {
        AddShine();
        AddAppendedData();
        AddMeshGraphics();
        AddTwoColours();
    }

    void AddShine()
    {
        Material star = Of("Ui/Shine", "STAR"), stripes = Of("Ui/Shine", "STRIPES");
        var sky = Card("Stars");
        // Five stars in a zigzag: (i - 2) * 38 gives x from -76 to 76, and i % 2 * 80 - 40 gives y
        // -40 for even i and 40 for odd i.
        for (int i = 0; i < 5; i++)
            Centred(sky, 80, 80, (i - 2) * 38, i % 2 * 80 - 40).Add<Image>(image =>
            {
                image.Color = Theme.Gold400;
                image.Material = star;
            }).Add<UiShinyStarData>();
        PictureCard("Stripe on a quad", GOLD, stripes).Add<UiShinyStripesData>();
        // No data component is added here. The graphic itself is an ImageExt, with the same
        // stripes material as the card before.
        Picture<ImageExt>(Centred(Card("Image with quad coordinates")), CHEST, stripes);
        var text = Card("Stripe across a text").Text("Golden Age", Theme.Value, Align.MiddleCenter);
        text.Color = Theme.Gold700;
        text.Material = stripes;
        text.Add<UiCreateUV1>();

        var twinkle = Of("Ui/Shine");
        var pair = Card("Phases by constant values");
        // Both pictures use one material, so only the constants 0.25 and 0.75 can set them apart.
        Picture(Centred(pair, 100, 100, -55), GOLD, twinkle).Add<UiUVHelperComponent>().SetValues(0.25f, 0);
        Picture(Centred(pair, 100, 100, 55), GOLD, twinkle).Add<UiUVHelperComponent>().SetValues(0.75f, 0);
        PictureCard("Rings by local position", PORTRAIT, Of("Ui/Shine", "RINGS")).Add<PositionAsTangent>();
    }

    void AddAppendedData()
    {
        PictureCard("Normalized position", PORTRAIT, Fx(USE_NORMALIZEDUV)).Add<UiAppendVData>();
        var tinted = Fx(USE_VERTEXCOLOR2, USE_UNIQUEOFFSET);
        var pair = Card("Second colour, own phase");
        // The pictures are 100 wide and centred at -55 and 55, which leaves a gap of 10. They
        // share the material and the second colour.
        foreach (float x in (float[])[-55, 55])
            Picture(Centred(pair, 100, 100, x), PORTRAIT, tinted).Add<UiAppendVData>(data => data.m_Color2 = Theme.Turquoise400);
        var flag = PictureCard("Local position", PORTRAIT, Fx(USE_CENTERPOS));
        flag.Add<UiAppendVDataTesselator>(grid => grid.m_tessellationSizeX = 8);
        flag.Add<UiAppendVData>();
        var masked = PictureCard("Mask around the centre", PORTRAIT, Fx(USE_ATLASCENTERUV));
        masked.Add<UiAppendVData>(data =>
        {
            // The radius follows the sprite's width: 100 wide gives 40. Without a sprite it is 0.
            data.m_Mask_Radius = (masked.Sprite?.Size.X ?? 0) * 0.4f;
            data.m_Mask_Hardness = 0.6f;
        });
        PictureCard("Mesh instead of the quad", PORTRAIT, Fx(USE_IMPORTEDMESHCOLOR)).Add<UiAppendVData>(data =>
        {
            data.m_overrideWithMesh = SampleMeshes.Star();
            data.m_rescaleMeshUV0ToAtlasCoords = true;
        });
    }

    void AddMeshGraphics()
    {
        // No picture is made first in this group: the component is itself the graphic and takes
        // the sprite and the material directly.
        Centred(Card("Renderer with a sprite")).Add<UiAppendVDataRenderer>(renderer =>
        {
            renderer.m_Sprite = Art.Icon(CHEST);
            renderer.Material = Fx(USE_NORMALIZEDUV, USE_UNIQUEOFFSET);
        });
        Centred(Card("Renderer with a mesh")).Add<UiAppendVDataRenderer>(renderer =>
        {
            renderer.m_Sprite = Art.Icon(PORTRAIT);
            renderer.m_overrideWithMesh = SampleMeshes.Star();
            renderer.m_rescaleMeshUV0ToAtlasCoords = true;
            renderer.Material = Fx(USE_NORMALIZEDUV);
        });
        var morph = Of("Ui/Morph");
        // This material belongs to the morph card alone, so setting the scale on it changes no
        // other card.
        morph.Set(Shader.Id("_MorphScale"), PICTURE / 2);
        Centred(Card("Morph")).Add<UiAppendVDataMeshMorpher>(morpher =>
        {
            morpher.m_Sprite = Art.Icon(PORTRAIT);
            morpher.m_overrideWithMesh = SampleMeshes.Star();
            morpher.m_fxAngle = 90;
            morpher.Material = morph;
        });
    }

    void AddTwoColours()
    {
        Color32 first = new(255, 0, 0), second = new(0, 255, 0);
        Centred(Card("Image in two colours")).Add<UiImageWithTwoColorChannels>(image =>
        {
            // A 2 by 2 checkerboard of pure red and pure green, so no texel carries both channels.
            // The hard filter keeps the four texels from blending where they meet.
            image.Sprite = new(new(2, 2, [first, second, second, first]) { Filter = TextureFilter.Hard });
            image.Material = Of("Ui/TwoColor");
            image.Color = Theme.Gold400;
            image.m_secondColor = Theme.Turquoise400;
        });
        Card("Text in two colours").Box("Text").Add<UiTextWithTwoColorChannels>(text =>
        {
            Parts.Dress(text, "Two Kingdoms", Theme.Value, Align.MiddleCenter);
            text.Material = Of("Ui/TwoColor", "BANDS");
            text.m_secondColor = Theme.Turquoise400;
        });
    }

    static Material Of(string shader, params string[] keywords)
    {
        var material = new Material(Shader.Find(shader));
        foreach (string keyword in keywords) material.Keyword(keyword, true);
        return material;
    }

    /// <summary>
    /// The property name is an underscore and the feature's own name, so USE_CENTERPOS sets
    /// _USE_CENTERPOS to 1. Renaming a feature therefore changes which property is set.
    /// </summary>
    static Material Fx(params ShaderKeywords[] features)
    {
        var material = Of("Ui/Fx");
        foreach (var feature in features) material.Set(Shader.Id($"_{feature}"), 1f);
        return material;
    }
}
