namespace Tarvenor.Content.Models.Buildings;

/// What stands on a slot while its building grows.
sealed class ConstructionSite(MeshBuilder b, BuildingStyle style) : Architecture(b, style)
{
    const float BACK = -6.4f, FRONT = 4.4f;

    public void Draw()
    {
        B.Box(Foot, 0, 0, 0, 13.5f, 0.8f, 11.5f, 0.99f, 0.12f);
        B.Box(Wall, 0, 0.8f, -1.2f, 12, 4.2f, 8, 0.95f, 0.2f);
        B.Box(Wall, -3.2f, 5, -1.6f, 4.6f, 2, 6, 0.96f, 0.15f);
        B.Box(Wall, 4.2f, 5, -2.6f, 2.4f, 1.1f, 4, 1, 0.12f);
        Scaffold();
        Crane();
        for (int i = 0; i < 7; i++) B.Box(i % 2 == 0 ? Trim : Wall, -6.6f + i % 4 * 1.75f, i / 4, 7.2f, 1.55f, 1, 1.3f, 1, 0.1f);
    }

    void Scaffold()
    {
        foreach (float z in new[] { BACK, FRONT })
        {
            for (int i = 0; i < 5; i++) B.Beam(Paints.Wood, new(-7.2f + i * 3.6f, 0, z), new(-7.2f + i * 3.6f, 9.6f, z), 0.34f);
            foreach (float y in new[] { 3.2f, 6.2f, 9.1f }) B.Beam(Paints.Wood, new(-7.9f, y, z), new(7.9f, y, z), 0.28f);
            B.Box(Paints.Plank, 0, 3.3f, z * 0.93f, 14.6f, 0.2f, 1.6f);
            B.Box(Paints.Plank, -1.8f, 6.3f, z * 0.93f, 10.8f, 0.2f, 1.6f);
        }
        for (int i = 0; i < 4; i++)
        {
            float left = -7.2f + i * 3.6f, lean = i % 2 * 3.6f;
            B.Beam(Paints.Plank, new(left + lean, 0.2f, 4.6f), new(left + 3.6f - lean, 6.2f, 4.6f), 0.2f);
        }
        foreach (int side in Sides) B.Beam(Paints.Wood, new(side * 7.2f, 6.2f, -6.6f), new(side * 7.2f, 6.2f, 4.6f), 0.28f);
    }

    void Crane()
    {
        B.Beam(Paints.Wood, new(6, 0, 6.2f), new(4.8f, 12.4f, 3), 0.42f);
        B.Beam(Paints.Wood, new(8, 10, 4.4f), new(0.6f, 14.4f, 1.4f), 0.36f);
        B.Beam(Paint.Hex("#E9D7A8"), new(0.7f, 14.2f, 1.5f), new(0.7f, 9, 1.5f), 0.1f);
        B.Box(Trim, 0.7f, 7.7f, 1.5f, 1.7f, 1.3f, 1.7f, 1, 0.12f);
    }
}
