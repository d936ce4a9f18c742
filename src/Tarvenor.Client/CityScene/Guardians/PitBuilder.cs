using Tarvenor.CityScene.Buildings;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Adds the city's guardian to the place of the pit.</summary>
static class PitBuilder
{
    /// <summary>The height of the pedestal, and the scale of the guardian.</summary>
    const float PEDESTAL = 2, SIZE = 2.5f;

    public static void Build(Building slot)
    {
        var place = new SceneObject("Guardian", slot.SceneObject);
        place.Transform.LocalPosition = new(0, PEDESTAL, 0);
        place.Transform.LocalScale = new(SIZE);
        place.Add<Pit>(p =>
        {
            p.m_building = slot;
            p.m_designatedGuardianPosition = place.Transform;
        });
    }
}
