/*
 * Forms a figure of rough boulders that rises from smoke, with a ring of stones around it. Draw
 * builds the torso, hangs rocks on arms and hands through OnBoth, and ends with a chest scope for
 * the breastplate of stone. DrawHead and Stones place the joints Jaw and Extra themselves before
 * binding shapes to them.
 */
using Tarvenor.Content.Figures.Bodies;
using static Tarvenor.Content.Figures.Rigs.Bone;

namespace Tarvenor.Content.Figures.Kinds;

/// <summary>Mossy boulders, with a ring of stones around its smoke.</summary>
sealed class EarthGenie(int look) : GenieFigure(look, s_palette, Genie(chest: 0.6f, arm: 0.24f, hand: 0.3f))
{
    static readonly Palette s_palette = new("#86624C", "#A8805E", "#6E9A3E", "#7A4A32", Palette.Earth, "#FFE9A0");
    static readonly Paint s_rock = Paint.Hex("#C2A07A");

    protected override void Draw()
    {
        TorsoAndSmoke(Skin, Paint.Hex("#E0B878"));
        // Cleared only after the torso is drawn, so the setting affects what follows and not the
        // torso.
        Underside = null;
        Cuffs(Trim);
        OnHead(1.15f, DrawHead);
        OnBoth(HandR, () => Blob(s_rock, Fist, new(Grown(0.28f, 0.4f)), 6, 4, 0.12f));
        // The moss cap rises from 2.62 to 2.72 as the boulder below it grows, or the larger
        // boulder would swallow it.
        OnBoth(ArmR, () =>
        {
            Blob(s_rock, new(0.82f, 2.42f, 0), new(Grown(0.32f, 0.44f), Grown(0.3f, 0.42f), 0.4f), 6, 4, 0.1f);
            Blob(Dark, new(0.84f, Grown(2.62f, 2.72f), 0), new(0.28f, 0.14f, 0.28f), rough: 0.1f);
        });
        Stones();
        using var _ = On(Chest);
        Blob(s_rock, new(0, 2.16f, 0.04f), new(0.74f, 0.5f, 0.56f), 6, 4, 0.08f);
        Blob(Dark, new(0, 2.46f, -0.08f), new(0.62f, 0.2f, 0.48f), 7, 3, 0.1f);
        Box(Ink, new(0, 1.92f, 0.55f), new(0.42f, 0.4f, 0.1f));
        using (At(new(0, 2.12f, 0.6f))) Plate(Glow, 0.1f, (-0.13f, 0), (0, -0.17f), (0.13f, 0), (0, 0.17f));
    }

    void DrawHead()
    {
        Blob(s_rock, new(0, 0.16f, 0), new(0.38f, 0.36f, 0.34f), 6, 4, 0.05f);
        Box(s_rock, new(0, 0.2f, 0.2f), new(0.62f, 0.13f, 0.26f), 0.8f);
        Eyes(new(0.15f, 0.13f, 0.28f), 0.09f, turn: 10, tilt: 14, s_rock);
        Blob(Dark, new(0, 0.46f, -0.04f), new(0.36f, 0.14f, 0.34f), 7, 3, 0.12f);
        // No snout is drawn here, so the jaw joint is put on the head's by hand before the chin
        // block is bound to it.
        Rig[Jaw] = Rig[Head];
        using (On(Jaw)) Box(s_rock, new(0, -0.24f, 0.18f), new(0.5f, 0.24f, 0.3f), 1.1f);
        if (Look == 1) return;
        foreach (int _ in BothSides()) Tube(s_rock, 5, (0.3f, 0.3f, 0, 0.13f), (0.55f, 0.42f, 0, 0.1f), (0.62f, Grown(0.62f, 0.92f), 0, 0));
    }

    void Stones()
    {
        // The joint lies on the body's axis, where x and z are 0, so turning this one bone carries
        // the whole ring around the smoke.
        Rig[Extra] = new(0, 1.3f, 0);
        Rig.ExtraParent = Hips;
        using var _ = On(Extra);
        // The looks give 3, 5 and 7 stones, spread evenly over a full turn, with heights repeating
        // 0.62, 0.78, 0.94. In the first look stone 0 is at 36 degrees, near (0.59, 0.62, 0.73).
        // As the count is odd, the last stone and the first are both plain rock.
        for (int i = 0, count = Look * 2 + 1; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.3f) * MathF.Tau / count);
            Blob(i % 2 == 0 ? s_rock : Glow, new(sin, 0.62f + 0.16f * (i % 3), cos * 0.9f), new(0.19f, 0.16f, 0.19f), 5, 3, 0.1f);
        }
    }
}
