using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>Bakes ambient occlusion into the vertex colours when a mesh is created.</summary>
public static class CornerShade
{
    const int DIRECTIONS = 40;

    /// <summary>Casts rays from each vertex against the mesh's voxels. Red is darkened least, so that corners look warm instead of dirty.
    /// The ground is at y = 0. Vertices at `height` are slightly brighter than those at the bottom.</summary>
    public static void Bake(this MeshBuilder b, float cell = 0.4f, float strength = 0.66f, float reach = 3.8f, float height = 16)
    {
        if (b.Points.Count == 0) return;
        var filled = new CellGrid(Bounds.Of(CollectionsMarshal.AsSpan(b.Points)), cell);
        for (int i = 0; i < b.Corners.Count; i += 3) filled.Fill(b.Points[b.Corners[i]], b.Points[b.Corners[i + 1]], b.Points[b.Corners[i + 2]]);

        var directions = Directions();
        var middles = FaceMiddles(b);
        for (int i = 0; i < b.Points.Count; i++)
        {
            var color = b.Colors[i];
            if (color.A == 255) continue;           // self-luminous faces are not darkened
            var normal = b.Normals[i];
            var from = Vector3.Lerp(b.Points[i], middles[i], 0.12f) + normal * cell * 1.6f;
            float light = 1 - strength * Covered(filled, directions, from, normal, cell, reach);
            light *= 0.9f + 0.14f * Maths.Clamp01(b.Points[i].Y / height);
            Color lit = color;
            b.Colors[i] = new Color(lit.R * MathF.Pow(light, 0.86f), lit.G * light, lit.B * light, lit.A);
        }
    }

    /// <summary>Returns 0 without occlusion, and 1 if there are close objects in every direction.</summary>
    static float Covered(CellGrid filled, Vector3[] directions, Vector3 from, Vector3 normal, float cell, float reach)
    {
        float covered = 0, all = 0;
        foreach (var direction in directions)
        {
            float weight = Vector3.Dot(direction, normal);
            if (weight < 0.1f) continue;
            all += weight;
            for (float far = cell; far < reach; far += cell)
            {
                var p = from + direction * far;
                if (p.Y >= -0.2f && !filled.Has(p)) continue;
                covered += weight * (1 - far / reach * 0.8f);
                break;
            }
        }
        return covered / all;
    }

    /// <summary>Returns directions that are uniformly distributed over a sphere.</summary>
    static Vector3[] Directions()
    {
        var directions = new Vector3[DIRECTIONS];
        for (int i = 0; i < DIRECTIONS; i++)
        {
            float y = 1 - 2 * (i + 0.5f) / DIRECTIONS, radius = MathF.Sqrt(1 - y * y);
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            directions[i] = new(sin * radius, y, cos * radius);
        }
        return directions;
    }

    /// <summary>Returns the centre of one triangle for each vertex, because rays start slightly inside the face and not on its edge.</summary>
    static Vector3[] FaceMiddles(MeshBuilder b)
    {
        var middles = new Vector3[b.Points.Count];
        for (int i = 0; i < b.Corners.Count; i += 3)
        {
            int p = b.Corners[i], q = b.Corners[i + 1], r = b.Corners[i + 2];
            middles[p] = middles[q] = middles[r] = (b.Points[p] + b.Points[q] + b.Points[r]) / 3;
        }
        return middles;
    }
}
