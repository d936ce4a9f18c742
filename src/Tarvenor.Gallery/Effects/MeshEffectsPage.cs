/*
 * Shows components that change the vertices, texture coordinates or colours of the graphic they
 * are added to, with an unchanged portrait first for comparison. AddCards adds four groups, and
 * their order is the order on the page. The effects are set up once, except on the two framing
 * cards, where Alternate keeps switching between a case with an offset entry and one without.
 */
using Tarvenor.Gallery.Motion;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Effects;
using Tarvenor.Ui.Widgets.VertexData;

namespace Tarvenor.Gallery.Effects;

[SceneBuilder("Gallery.EffectMeshes")]
sealed class MeshEffectsPage() : EffectPage("Effects that change a graphic's mesh")
{
    protected override void AddCards()
    {
        AddGeometry();
        AddFraming();
        AddTextureCoordinates();
        AddColours();
    }

    void AddGeometry()
    {
        PictureCard("Unchanged", PORTRAIT);
        PictureCard("Offset", PORTRAIT).Add<UiPositionOffset>(offset => offset.m_offset = new(30, 30));
        Card("Bent text").Text("The Great River", Theme.Value, Align.MiddleCenter).Add<UiVertexBending>();
        var bent = Picture(Centred(Card("Subdivided and bent"), 150, 100), PORTRAIT);
        // Comes before the bending, because a picture with vertices only at its corners has
        // nothing in between that could curve.
        bent.Add<UiAppendVDataTesselator>(grid => grid.m_tessellationSizeX = 10);
        bent.Add<UiVertexBending>();
        var road = PictureCard("Perspective", PORTRAIT);
        // The vanishing point is an empty box 400 above the picture's centre. As a child of the
        // picture it keeps that distance when the card moves.
        road.Add<UiPerspectiveEffect>(effect => effect.m_vanishingPointTransform = Centred(road.SceneObject, y: 400).Transform);
        PictureCard("Shear", PORTRAIT).Add<UiShearEffect>(shear => shear.m_shear = new(0, 0.3f));
    }

    void AddFraming()
    {
        // Only Sobek has an entry, so the switch to Aker shows the portrait of a guardian without
        // one.
        var guardian = Framed("Framed by guardian").Add<UiPositionOffsetByGuardian>(framing =>
            framing.m_offsets = [new() { m_guardianName = GuardianName.Sobek, m_offset = new(0, -12), m_scale = 1.8f }]);
        Alternate(guardian, first => guardian.SetGuardian(first ? GuardianName.Sobek : GuardianName.Aker));
        // Only the siege troop has an entry; the ranged one shows the case without.
        var troop = Framed("Framed by troop").Add<UiPositionOffsetByTroopType>(framing =>
            framing.m_offsets = [new() { m_troopId = UiTroopId.TROOP_T1_SIEGE, m_offset = new(14, 0), m_scale = 1.4f }]);
        Alternate(troop, first => troop.SetTroopType(first ? UiTroopId.TROOP_T1_SIEGE : UiTroopId.TROOP_T1_RANGED));
    }

    void AddTextureCoordinates()
    {
        // Covers 0 to 0.5 across and 0.5 to 1 upwards. The vertical coordinate counts from the
        // bottom, so this is the upper quarter.
        PictureCard("Upper left quarter", PORTRAIT).Add<UiUvModifier>(part => part.UvRect = new(0, 0.5f, 0.5f, 0.5f));
        PictureCard("Swapped axes", PORTRAIT).Add<UiUvModifier>(part => part.m_swapAxes = true);
        PictureCard("3 by 3 tiles", GOLD).Add<UiTiledImage>(tiles => tiles.SetTileCount(3, 3));
        // 200 / 48 is a little over 4, so whole tiles cannot be exactly 48 wide.
        Picture(Centred(Card("Tiles of about 48"), 200, 50), GOLD).Add<UiTiledImage>(tiles => tiles.m_tileWidth = 48);
    }

    void AddColours()
    {
        Centred(Card("Gradient")).Add<Image>().Add<UiGradientColorModifier>(gradient =>
        {
            gradient.m_colorTop = Theme.Gold400;
            gradient.m_colorBottom = Theme.Turquoise400;
        });
        var dimmed = PictureCard("Darkener", PORTRAIT);
        dimmed.Add<UiSpriteDarkener>(darkener =>
        {
            darkener.m_targets = [dimmed];
            darkener.m_brightness = 0.45f;
        });
        PictureCard("Shadow", GOLD).Add<UiShadowEffect>(shadow =>
        {
            shadow.EffectDistance = new(10, -10);
            shadow.EffectColor = Theme.Line;
        });
        PictureCard("Outline", GOLD).Add<UiOutlineEffect>(outline =>
        {
            outline.EffectDistance = new(4, 4);
            outline.EffectColor = Theme.Turquoise400;
        });
        var glowing = Card("Glow").Text("Legendary", Theme.Value, Align.MiddleCenter);
        glowing.Material = Art.Glow;
        glowing.Add<MeshModTextGlow>(glow =>
        {
            glow.m_size = 6;
            glow.m_glowColor = Theme.Turquoise400;
        });
    }

    /// <summary>
    /// Frame and portrait are both 150 wide, and the mask cuts at the frame. Scaled by 1.8 the
    /// portrait would be 270 wide, of which 120 are hidden.
    /// </summary>
    Image Framed(string caption)
    {
        var frame = Centred(Card(caption));
        frame.Add<RectMask>();
        return Picture(Centred(frame), PORTRAIT);
    }

    static void Alternate(Component host, Action<bool> show)
    {
        // Lives on in the callback between calls. It is flipped before it is passed on, so the
        // first call shows true, the second false.
        bool first = false;
        host.Add<Again>(again =>
        {
            again.Seconds = 2;
            again.Act = () => show(first = !first);
        });
    }
}
