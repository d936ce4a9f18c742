using static Tarvenor.WorldMap.Marches.Ribbons.WmMarchCreator;

namespace Tarvenor.WorldMap.Marches.Ribbons;

// Builds the strip: an edge of two vertices wherever the height or the fading changes. Places along it are measured on the ground, from its start.
public sealed partial class WmMarchMesh
{
    /// <summary>The length of the fading ends of a ribbon, and of all that is shown of a neutral march at either end.</summary>
    const float END_LENGTH = 1;
    /// <summary>The pattern repeats after so many units of the texture. Whole repetitions let the next sector's ribbon continue it.</summary>
    const int UV_PERIOD = 10;
    const float SAME_PLACE = 0.0001f;

    /// <summary>Units of the texture to one tile.</summary>
    [Authored] public float m_uvScale = 6;
    /// <summary>The parts into which a step up or down is divided.</summary>
    [Authored] public int m_segmentsOnZ = 8;

    readonly List<Vector3> m_vertices = [];
    readonly List<Vector2> m_uvs = [];
    readonly List<Color32> m_vertexColors = [];
    readonly List<int> m_triangles = [];
    int m_firstVertexOfPart;

    void CreateMeshTowardsZ(List<MarchElement> elements, float halfWidth, bool startsHere, bool endsHere) =>
        AddPart(elements, halfWidth, new(0, LengthOf(elements), startsHere, endsHere));

    void CreateUnknownMarchMesh(List<MarchElement> elements, float halfWidth, bool startsHere, bool endsHere)
    {
        float length = LengthOf(elements), endOfFirst = startsHere ? Math.Min(END_LENGTH, length) : 0;
        if (startsHere) AddPart(elements, halfWidth, new(0, endOfFirst, FadesIn: true, FadesOut: true));
        if (endsHere && endOfFirst < length)
            AddPart(elements, halfWidth, new(Math.Max(endOfFirst, length - END_LENGTH), length, FadesIn: true, FadesOut: true));
    }

    static float LengthOf(List<MarchElement> elements)
    {
        float length = 0;
        foreach (var element in elements) length += element.m_length;
        return length;
    }

    /// <summary>Steps that reach out of the part are added whole: beyond a faded end nothing is seen of them.</summary>
    void AddPart(List<MarchElement> elements, float halfWidth, Part part)
    {
        m_firstVertexOfPart = m_vertices.Count;
        float height = 0, start = 0;
        foreach (var element in elements)
        {
            float end = start + element.m_length, climb = ClimbOf(element.m_type);
            if (end > part.From && start < part.To)
            {
                if (climb == 0) AddStraight(part, halfWidth, height, Math.Max(start, part.From), Math.Min(end, part.To));
                else AddStep(part, halfWidth, height, climb, start, end);
            }
            height += climb;
            start = end;
        }
    }

    void AddStraight(Part part, float halfWidth, float height, float start, float end)
    {
        AddEdge(part, new(halfWidth, height, start));
        if (part.EndOfFadeIn > start && part.EndOfFadeIn < end) AddEdge(part, new(halfWidth, height, part.EndOfFadeIn));
        if (part.StartOfFadeOut > start && part.StartOfFadeOut < end) AddEdge(part, new(halfWidth, height, part.StartOfFadeOut));
        AddEdge(part, new(halfWidth, height, end));
    }

    void AddStep(Part part, float halfWidth, float height, float climb, float start, float end)
    {
        for (int i = 0; i <= m_segmentsOnZ; i++)
        {
            float share = (float)i / m_segmentsOnZ;
            AddEdge(part, new(halfWidth, height + climb * ShareOfClimb(share), Maths.Lerp(start, end, share)));
        }
    }

    /// <summary>Adds the two vertices of an edge, and joins them to those before.
    /// The first edge of an element is the last one of the element before it.</summary>
    void AddEdge(Part part, Vector3 right)
    {
        int count = m_vertices.Count;
        bool isFirst = count == m_firstVertexOfPart;
        if (!isFirst && right.Z - m_vertices[^1].Z < SAME_PLACE) return;

        float texture = (count == 0 ? 0 : m_uvs[^1].Y) + (isFirst ? 0 : Vector3.Distance(right, m_vertices[^1]) * m_uvScale);
        Color32 light = Color.Lerp(Color.Black, Color.White, part.LightAt(right.Z));
        if (!isFirst)
        {
            ReadOnlySpan<int> corners = [count - 2, count, count + 1, count - 2, count + 1, count - 1];
            m_triangles.AddRange(corners);
        }
        m_vertices.Add(right with { X = -right.X });
        m_vertices.Add(right);
        m_uvs.Add(new(0, texture));
        m_uvs.Add(new(1, texture));
        m_vertexColors.Add(light);
        m_vertexColors.Add(light);
    }

    /// <summary>Stretches the texture to whole repetitions of the pattern.</summary>
    void RecalculateUvs()
    {
        float length = m_uvs[^1].Y, target = Math.Max(1, MathF.Floor(length / UV_PERIOD + 0.5f)) * UV_PERIOD;
        for (int i = 0; i < m_uvs.Count; i++) m_uvs[i] *= new Vector2(1, target / length);
    }

    void Upload(Mesh mesh)
    {
        mesh.SetVertices(m_vertices);
        mesh.SetUv(0, m_uvs);
        mesh.SetColors(m_vertexColors);
        mesh.SetTriangles(m_triangles);
        m_vertices.Clear();
        m_uvs.Clear();
        m_vertexColors.Clear();
        m_triangles.Clear();
    }

    /// <summary>A part of the way that is shown, with the ends at which it fades. A short one fades over half the length.</summary>
    readonly record struct Part(float From, float To, bool FadesIn, bool FadesOut)
    {
        float Fade => To - From < 2 * END_LENGTH ? END_LENGTH / 2 : END_LENGTH;
        public float EndOfFadeIn => FadesIn ? From + Fade : From;
        public float StartOfFadeOut => FadesOut ? To - Fade : To;

        public float LightAt(float place) => Math.Min(FadesIn ? (place - From) / Fade : 1, FadesOut ? (To - place) / Fade : 1);
    }
}
