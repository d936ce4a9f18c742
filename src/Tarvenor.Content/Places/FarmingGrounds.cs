/*
 * Draws one model for each resource, with looks from 1 to 3 that add parts or enlarge them. Draw
 * picks the method, and that method decides by the look what to add. Sails, Grain, Kiln, Bricks
 * and Mine are building blocks that AllianceBuildings uses as well, so their proportions have to
 * work at other scales.
 */
using Tarvenor.Vocabulary;
using static Tarvenor.Content.Places.PlaceParts;

namespace Tarvenor.Content.Places;

/// <summary>The models of farming grounds, each in three looks for increasing levels.</summary>
static class FarmingGrounds
{
    static readonly Paint s_clay = Paint.Hex("#C9683E"), s_brick = Paint.Hex("#E8794A"), s_tiles = Paint.Hex("#E07B3C"), s_rock = Paint.Hex("#B39470"),
        s_ember = Paint.Hex("#FFA53A", Surface.Glow), s_spirit = Paint.Hex("#8FE8FF", Surface.Glow);

    public static void Draw(MeshBuilder b, WmResourceType resource, int look)
    {
        // Shrine also receives any resource that isn't listed.
        Action<MeshBuilder, int> draw = resource switch
        {
            WmResourceType.Food => Field,
            WmResourceType.Brick => ClayPit,
            WmResourceType.Gold => GoldVein,
            _ => Shrine,
        };
        draw(b, look);
    }

    /// <summary>Four sails around a hub, facing the camera.</summary>
    public static void Sails(MeshBuilder b, Vector3 hub, float length)
    {
        // The order of the matrices matters: each sail is first turned around the hub by a
        // quarter, then tilted, then scaled and moved. Turning before tilting keeps all four in
        // one slanted plane. The beam is 1 long, so the scale is the length of a sail.
        for (int i = 0; i < 4; i++)
            b.At(Matrix4x4.CreateRotationZ(0.6f + i * MathF.PI / 2) * Matrix4x4.CreateRotationX(0.25f) * MeshBuilder.Place(hub, scale: length), () =>
            {
                b.Box(Linen, 0.09f, 0.15f, 0, 0.3f, 0.82f, 0.04f);
                b.Box(Wood, 0, 0, 0, 0.07f, 1, 0.08f);
            });
    }

    public static void Grain(MeshBuilder b, float x, float z, float width, float depth) =>
        b.Box(Paint.Hex("#EDAE30"), x, 0.03f, z, width, 0.14f, depth, taper: 0.86f, top: Paint.Hex("#FFDE5C"));

    /// <summary>
    /// The measures are for size 1, with pairs of radius and height in the profile. The chimney
    /// ends at 1.2, where a dark disc serves as its opening; at size 0.85 that is a height of 1.02.
    /// </summary>
    public static void Kiln(MeshBuilder b, float x, float z, float size) => b.At(x, 0, z, 0, scale: size, draw: () =>
    {
        b.Lathe(Mud, 0, 0, 0, 7, (0.5f, 0), (0.48f, 0.45f), (0.2f, 0.85f), (0.17f, 1.2f));
        b.Drum(Doorway, new(0, 1.2f, 0), 0.13f, 0.13f, 0.01f);
        b.Box(s_ember, 0, 0.1f, -0.44f, 0.3f, 0.3f, 0.12f, taper: 0.7f);
    });

    /// <summary>
    /// Every layer has one brick less than the one below and is centred on x. With 3 layers the
    /// offsets are -0.125, 0 and 0.125, then -0.0625 and 0.0625, then 0, six bricks in all.
    /// Dividing by 2f keeps the half steps that whole numbers would lose.
    /// </summary>
    public static void Bricks(MeshBuilder b, float x, float z, int layers)
    {
        for (int layer = 0; layer < layers; layer++)
            for (int i = 0; i < layers - layer; i++)
                b.Box(s_brick, x + (i - (layers - layer - 1) / 2f) * 0.125f, 0.04f + layer * 0.065f, z, 0.11f, 0.06f, 0.18f);
    }

    /// <summary>A rock with nuggets, and an entrance with timber supports.</summary>
    public static void Mine(MeshBuilder b, float height, int nuggets)
    {
        var (centre, radius) = (new Vector3(0, 0.08f, 0.14f), new Vector3(0.42f, height, 0.32f));
        b.Ball(s_rock, centre, radius, 7, 4, 0.14f);
        b.Box(Doorway, 0, 0, -0.16f, 0.2f, 0.24f, 0.14f);
        b.Box(Plank, 0, 0.24f, -0.18f, 0.34f, 0.05f, 0.16f);
        foreach (int side in new[] { -1, 1 }) b.Box(Wood, side * 0.12f, 0, -0.23f, 0.05f, 0.24f, 0.05f);
        for (int i = 0; i < nuggets; i++)
        {
            // Steps of 2.4 radians spread the nuggets around the rock without a visible pattern.
            // The upward part is 0.55, 0.95 or 1.35 and never negative, so none lies below the
            // centre, and the -0.2 moves them towards the entrance.
            var outwards = Vector3.Normalize(new(MathF.Sin(i * 2.4f + 1), 0.55f + i % 3 * 0.4f, MathF.Cos(i * 2.4f + 1) * 0.5f - 0.2f));
            // At 0.92 of the radius the nuggets are partly sunk into the rock.
            b.Ball(Gold, centre + outwards * radius * 0.92f, new(0.075f), 4, 2);
        }
    }

    static void Field(MeshBuilder b, int look)
    {
        b.Box(Paint.Hex("#9A6A3A"), 0, 0, 0, 0.94f, 0.035f, 0.94f, top: Paint.Hex("#C08A4C"));
        // Three strips of grain for look 1, and four for looks 2 and 3.
        for (int i = 0; i < Math.Min(look + 2, 4); i++) Grain(b, -0.36f + i * 0.17f, -0.08f, 0.14f, 0.7f);
        b.Box(Paint.Hex("#6FAE3C"), -0.1f, 0.03f, 0.38f, 0.66f, 0.12f, 0.13f, taper: 0.86f, top: Paint.Hex("#A5D85A"));
        if (look == 1)
        {
            b.House(Stone, s_tiles, 0.28f, 0.12f, 0.24f, 0.2f);
            return;
        }
        // Only looks 2 and 3 get here and have a mill, with heights of 0.44 and 0.53. The sails
        // are 0.64 of that, so at look 2 they reach down from 0.42 to about 0.14 and clear the
        // ground.
        float height = 0.26f + look * 0.09f;
        b.Drum(Limestone, new(0.33f, 0, 0.16f), 0.15f, 0.1f, height);
        b.Drum(s_tiles, new(0.33f, height, 0.16f), 0.15f, 0, 0.18f);
        Sails(b, new(0.33f, height - 0.02f, 0), height * 0.64f);
        if (look == 3) b.Lathe(Mud, 0.35f, 0, -0.3f, 6, (0.11f, 0), (0.11f, 0.15f), (0, 0.27f));
    }

    /// <summary>
    /// Look 1 has one kiln and a pile of two layers. Look 2 makes both larger and adds a second
    /// pile, and look 3 adds a second kiln.
    /// </summary>
    static void ClayPit(MeshBuilder b, int look)
    {
        b.Drum(s_clay.Shaded(0.8f), default, 0.52f, 0.48f, 0.04f, 7, s_clay);
        b.Drum(Paint.Hex("#7C4430"), new(-0.2f, 0.04f, 0.05f), 0.2f, 0.19f, 0.005f, 7);
        b.Ball(s_clay, new(-0.2f, 0.04f, 0.3f), new(0.2f, 0.13f + look * 0.03f, 0.14f), 6, 3);
        Kiln(b, 0.2f, 0.17f, 0.3f + look * 0.07f);
        Bricks(b, 0.14f, -0.27f, look == 1 ? 2 : 3);
        if (look > 1) Bricks(b, -0.24f, -0.26f, 2);
        if (look > 2) Kiln(b, -0.2f, 0.16f, 0.36f);
    }

    static void GoldVein(MeshBuilder b, int look)
    {
        // Gives 4, 6 and 8 nuggets for the three looks.
        Mine(b, 0.28f + look * 0.08f, nuggets: 2 + look * 2);
        b.Ball(Gold, new(-0.3f, 0.02f, -0.27f), new(0.08f + look * 0.025f), 5, 3);
        if (look == 1) return;
        // A taper above 1 widens the cart towards its top at 0.02 + 0.12 = 0.14, where the centre
        // of the gold lies, so half of it shows.
        b.Box(Wood, 0.29f, 0.02f, -0.29f, 0.16f, 0.12f, 0.19f, taper: 1.2f);
        b.Ball(Gold, new(0.29f, 0.14f, -0.29f), new(0.085f, 0.06f, 0.1f), 5, 2);
    }

    /// <summary>The centre is left free for the ghost.</summary>
    static void Shrine(MeshBuilder b, int look)
    {
        b.Drum(DarkStone, default, 0.52f, 0.49f, 0.04f, 8, Stone);
        b.Drum(s_spirit, new(0, 0.04f, 0), 0.34f, 0.34f, 0.005f, 12);
        // Smaller and slightly higher than the glowing disc below, so only a ring from 0.29 to
        // 0.34 of that remains visible.
        b.Drum(Limestone, new(0, 0.04f, 0), 0.29f, 0.28f, 0.012f, 12);
        foreach (int side in new[] { -1, 1 })
        {
            // Obelisks glow at look 1. Later looks have golden ones and leave the glow to flames
            // on the stands below.
            b.Obelisk(look == 1 ? s_spirit : Gold, side * 0.3f, 0.3f, 0.3f + look * 0.1f);
            if (look == 1) continue;
            b.Drum(Stone, new(side * 0.34f, 0, -0.28f), 0.04f, 0.07f, 0.17f, 5);
            b.Drum(s_spirit, new(side * 0.34f, 0.17f, -0.28f), 0.055f, 0, 0.12f, 4);
        }
        if (look == 3) b.Tube(Gold, 10, (new(0, 0.5f, 0.38f), 0.17f), (new(0, 0.5f, 0.42f), 0.17f));
        b.Box(Stone, 0, 0, 0.41f, 0.24f, 0.08f + look * 0.09f, 0.09f, taper: 0.8f);
    }
}
