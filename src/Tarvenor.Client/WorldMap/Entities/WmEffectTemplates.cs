/*
 * Assembles the effects in code, each under a given parent. Inactive creates the switched-off root
 * with its scale, and the other methods then add emitters whose positions are in the units of that
 * scaled root. Some effects come back as the object that controls them, others as the plain scene
 * object.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Figures;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Builds the inactive effects of the map. They reuse the city's particles, scaled down from metres to tiles.</summary>
static class WmEffectTemplates
{
    const float Metre = 0.045f;

    public static WmCityShield Shield(SceneObject parent)
    {
        var material = new Material(Shader.Find("World/Shield"));
        material.Set(Shader.Id("_ColorTint"), Theme.ShieldDome);
        material.Set(Shader.Id("_RimColor"), Theme.ShieldRim);
        // The dome mesh is scaled directly, without Metre, and stands higher than it is wide in
        // proportion to its mesh.
        var dome = Inactive(parent, "Shield", new(0.72f, 0.95f, 0.72f));
        dome.Add<MeshFilter>().SharedMesh = WmGroundLook.LoadMesh(PlaceAssets.Dome);
        dome.Add<MeshRenderer>().SharedMaterial = material;
        return dome.Add<WmCityShield>();
    }

    public static WmBurningCity BurningCity(SceneObject parent)
    {
        // The root's scale is 0.045 * 1.6 = 0.072, so the flame at height 7 burns 0.504 above the
        // root.
        var fire = Inactive(parent, "City fire", new(Metre * 1.6f));
        fire.Fire(new(-3.5f, 3, -3), 1.1f);
        fire.Fire(new(4, 3, -1.5f));
        fire.Fire(new(0, 7, -1), 1.3f);
        fire.Fumes(new(0, 9, 1));
        return fire.Add<WmBurningCity>();
    }

    public static SceneObject BurningDungeon(SceneObject parent)
    {
        var fire = Inactive(parent, "Dungeon fire", new(Metre * 1.6f));
        fire.Fire(new(0, 7, -2), 1.4f);
        fire.Fumes(new(0, 9, 0), 0.8f);
        return fire;
    }

    /// <summary>Burns from the given damage of an alliance building on, and grows with the damage.</summary>
    public static WmAllianceBuildingFire BuildingFire(SceneObject building, Vector3 at, float fromDamage)
    {
        var fire = Inactive(building, "Fire", Vector3.One);
        fire.Transform.LocalPosition = at;
        fire.Fire(default, 1.5f);
        fire.Fumes(new(0, 5, 0));
        // The fire's scale goes from 0.045 * 0.8 = 0.036 at fromDamage to 0.045 * 1.8 = 0.081 at a
        // damage of 1.
        return new() { m_parentToAddTo = fire, m_startValue = fromDamage, m_endValue = 1, m_startScale = Metre * 0.8f, m_endScale = Metre * 1.8f };
    }

    /// <summary>Lights that rise around the city that is about to move.</summary>
    public static SceneObject TeleportIdle(SceneObject parent)
    {
        var effect = Inactive(parent, "Teleport idle", new(Metre));
        // A radius of 11 at a scale of 0.045 is about half a tile.
        var shine = effect.Shine(new(0, 1, 0), size: 3, radius: 11);
        shine.StartColor = Theme.MapSelection;
        shine.RateOverTime = 18;
        shine.Max = 50;
        return effect;
    }

    /// <summary>Sparks and dust for the second in which a city vanishes or appears.</summary>
    public static SceneObject TeleportBurst(SceneObject parent, string name)
    {
        var effect = Inactive(parent, name, new(Metre * 1.8f));
        var sparks = effect.Sparks(new(0, 2, 0), count: 90, Theme.MapSelection, speed: 20);
        sparks.RateOverTime = 50;
        sparks.MainDuration = 1.1f;
        // The burst of 30 and 50 a second for 1.1 s make 85 sparks, which stays within the count
        // of 90.
        sparks.Burst = 30;
        effect.Dust(new(0, 1, 0), radius: 7);
        return effect;
    }

    static SceneObject Inactive(SceneObject parent, string name, Vector3 scale)
    {
        var effect = new SceneObject(name, parent);
        // Switched off before the callers add emitters, so that nothing plays while the effect is
        // put together.
        effect.SetActive(false);
        effect.Transform.LocalScale = scale;
        return effect;
    }
}
