/*
 * Computes where the scenery stands and returns it as one flat list of numbers per mesh. Make runs
 * the placing steps in turn; they propose positions by angle and distance, test them against the
 * terrain and the city plan, and pass the accepted ones to Add, which collects them in the shared
 * dictionary. The random steps draw from one generator with a constant seed, so an additional draw
 * or another order of steps moves everything placed afterwards.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.Rules;

namespace Tarvenor.Content.Models.Island;

/// <summary>Places palms, bushes, reeds, boats and villages in the space between the building slots.</summary>
sealed class Scatter
{
    readonly Rng _random = new(12);
    readonly Dictionary<string, List<float>> _things = [];

    public static SceneryData Make()
    {
        var scatter = new Scatter();
        scatter.Terraces();
        scatter.Shores();
        scatter.Villages();
        scatter.Boats();
        scatter.Distance();
        // The prefix turns the short keys into the asset names under which ModelsCommand registers
        // the meshes, so a mesh renamed there must be renamed here too.
        return new() { Things = scatter._things.ToDictionary(t => $"models/{t.Key}", t => t.Value.ToArray()) };
    }

    void Add(string mesh, float angle, float far, float height, float turn, float size = 1)
    {
        var at = Ground.Polar(angle, far, height);
        if (!_things.TryGetValue(mesh, out var numbers)) _things[mesh] = numbers = [];
        // Each object takes five consecutive numbers: x, y, z, turn in degrees, and size. The turn
        // is relative to the direction from the centre, so 0 points outwards. For negative angles
        // the remainder stays negative: -5 with turn 0 is stored as -5.
        numbers.AddRange(new[] { at.X, at.Y, at.Z, (angle + turn) % 360, size }.Select(n => MathF.Round(n, 2)));
    }

    void Terraces()
    {
        for (int i = 0; i < 1500; i++)
        {
            float angle = _random.Range(0, 360f), far = _random.Range(39, 104.5f);
            // Every third attempt is dropped, but only after its angle and distance are drawn, so
            // it still advances the generator.
            if (i % 3 == 2 || !IsFree(angle, far)) continue;
            // Palms only occur at multiples of 3, so i is divided by 3 before the model is chosen:
            // 0, 3, 6 and 9 give palms 1, 2, 3 and 1.
            if (i % 3 == 0) Add($"city/palm{i / 3 % 3 + 1}", angle, far, Shape.TerraceAt(far), _random.Range(0, 360f), _random.Range(0.8f, 1.15f));
            else Add("city/bush", angle, far, Shape.TerraceAt(far), _random.Range(0, 360f), _random.Range(0.7f, 1.3f));
        }
    }

    /// <summary>Returns false on building slots, stairs, the paths behind them, and walls.</summary>
    static bool IsFree(float angle, float far)
    {
        const float PLOT = 10.9f, WAY = 4.8f, WALL = 2;
        if (MathF.Abs(far - Shape.InnerWall) < WALL || MathF.Abs(far - Shape.OuterWall) < WALL) return false;
        // These directions must match Terraces.Make: stairs every 30 degrees on the inner side,
        // and halfway between the 19 slots on the outer terrace.
        float parts = far < Shape.OuterWall ? 12 : Shape.OuterSlots, part = 360 / parts, way = far < Shape.OuterWall ? 0 : part / 2;
        // The sideways distance to the nearest way, in metres. At angle 32 and distance 70 the way
        // at 30 degrees is 2 degrees off: (32 + 45) % 30 - 15 = 2, or about 2.4 m, so the place is
        // rejected. Adding one and a half parts keeps the dividend positive.
        float off = MathF.Abs((angle - way + part * 1.5f) % part - part / 2) * far * Maths.DegreesToRadians;
        if (off < WAY + (far < Shape.OuterWall ? 1 : 0)) return false;
        // Each plot is a square turned towards the centre, so the offsets across and along its
        // radius are compared separately. The plot at 345 degrees and radius 71 is kept clear like
        // the slots.
        return CitySlots.All.Select(s => (s.Angle, s.Radius)).Append((345, 71)).All(plot =>
        {
            var (sin, cos) = MathF.SinCos((angle - plot.Item1) * Maths.DegreesToRadians);
            return MathF.Max(MathF.Abs(sin * far), MathF.Abs(cos * far - plot.Item2)) > PLOT;
        });
    }

    void Shores()
    {
        for (int i = 0; i < 4000; i++)
        {
            float angle = _random.Range(0, 360f), far = i < 500 ? _random.Range(106, 122f) : _random.Range(125, 620f);
            if (far < 135 && angle is < 9 or > 351) continue;           // the harbour
            var at = Ground.Polar(angle, far);
            float height = Shape.HeightAt(at.X, at.Z), above = height - Shape.Water;
            // Near the city, noise over the angle alone makes a grove fill a whole sector of the
            // shore. Beyond 200 it depends on the position, and between 125 and 200 there are no
            // groves.
            bool isGrove = far < 125 ? i % 3 == 0 && Noise.At(angle * 0.12f, 7) > 0.55f : far > 200 && Noise.At(at.X * 0.03f, at.Z * 0.03f) > 0.5f;
            if (isGrove && above is > 1.2f and < 9)
                Add(far > 200 ? "city/far_palm" : $"city/palm{i % 3 + 1}", angle, far, height - 0.2f, _random.Range(0, 360f), _random.Range(0.8f, 1.3f));
            else if (far < 113 && above > 2.4f) Add("city/bush", angle, far, height, _random.Range(0, 360f), _random.Range(0.6f, 1.2f));
            else if (far < 260 && above is > -0.9f and < 0.5f)
                Add(i % 3 == 0 ? "city/rock" : "city/reed", angle, far, MathF.Max(height, Shape.Water - 0.5f),
                    _random.Range(0, 360f), _random.Range(0.6f, 1.3f));
        }
    }

    void Villages()
    {
        for (int i = 0; i < 400; i++)
        {
            float angle = _random.Range(0, 360f), far = _random.Range(240, 480f);
            var at = Ground.Polar(angle, far);
            float height = Shape.HeightAt(at.X, at.Z);
            // Only low ground, 2 to 5 m above the water, qualifies, and the high noise threshold
            // gathers the houses in a few clusters.
            if (height - Shape.Water is > 2 and < 5 && Noise.At(at.X * 0.02f, at.Z * 0.02f) > 0.66f)
                Add(i % 2 == 0 ? "city/village" : "city/village_farm", angle, far, height + 0.2f, _random.Range(0, 360f));
        }
    }

    void Boats()
    {
        (float Angle, float Far, float Turn)[] sails =
        [
            (-14, 127, 70), (24, 150, 110), (38, 131, 30), (-33, 142, 60), (60, 160, 20), (140, 170, 80), (165, 150, 40),
            (192, 185, 110), (215, 160, 20), (250, 150, 40), (275, 135, 100), (300, 150, 60), (330, 170, 10), (178, 210, 70),
        ];
        (float Angle, float Far, float Turn)[] barges = [(5, 124, 0), (-5, 124, 0), (50, 122, 80), (262, 126, 80), (290, 124, 100), (-24, 124, 80)];
        foreach (var (angle, far, turn) in sails) Add("city/sailboat", angle, far, Shape.Water + 0.3f, turn, 1.5f);
        // The barges at 5 and -5 degrees lie in the harbour sector that Shores leaves empty.
        foreach (var (angle, far, turn) in barges) Add("city/barge", angle, far, Shape.Water + 0.3f, turn, 1.3f);
    }

    void Distance()
    {
        foreach (var (angle, far, size) in new[]
        {
            (172f, 640f, 2.2f),
            (181, 760, 3f),
            (204, 700, 1.8f),
            (110, 680, 2.4f),
            (20, 700, 2.6f),
            (300, 680, 2.2f),
            (80, 800, 3),
        })
            Add("city/far_pyramid", angle, far, -9 * size, 30, size);
        // The integer division forms flocks of six that start 60 degrees apart; the last flock has
        // four birds. A turn of about 90 makes them fly around the city instead of away from it.
        for (int i = 0; i < 34; i++)
            Add("city/bird", i / 6 * 60 + _random.Range(0, 26f), _random.Range(50, 125f), _random.Range(34, 56f), 90 + _random.Range(-12, 12f), 1.3f);
        for (int i = 0; i < 26; i++)
            Add("city/cloud", i * 14 + _random.Range(0, 8f), _random.Range(1250, 1400f),
                _random.Range(100, 128f), 90 + _random.Range(-20, 20f), _random.Range(20, 40f));
    }
}
