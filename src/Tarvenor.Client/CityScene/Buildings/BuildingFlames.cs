using System.Collections;
using Tarvenor.Core;

namespace Tarvenor.CityScene.Buildings;

/// <summary>The flames on a building while the city burns. They are part of its model, and fade during their last second.</summary>
sealed class BuildingFlames(Building building)
{
    static readonly int s_tint = Shader.Id("_TintColor");

    readonly List<Renderer> m_renderers = [];
    Routine? m_burnCo;

    public SceneObject? SceneObject { get; private set; }

    public void Update(SceneObject? model)
    {
        bool burns = building.BurningTimeLeft > 0;
        if (!SceneObject.Exists()) Find(model);
        if (SceneObject.OrNone() is not { } flames) return;
        flames.SetActive(burns);
        if (!burns) return;
        building.StopCoroutine(m_burnCo);
        m_burnCo = building.StartCoroutine(Burn());
    }

    /// <summary>Must be called when the model has been replaced.</summary>
    public void Forget()
    {
        SceneObject = null;
        m_renderers.Clear();
    }

    void Find(SceneObject? model)
    {
        for (int i = 0; i < model?.Transform.ChildCount && !SceneObject.Exists(); i++)
            if (model.Transform.Child(i).SceneObject is { Tag: Building.FLAMES_TAG } found) SceneObject = found;
        if (SceneObject.OrNone() is not { } flames) return;
        for (int i = 0; i < flames.Transform.ChildCount; i++)
            if (flames.Transform.Child(i).Get<Renderer>() is { } renderer) m_renderers.Add(renderer);
    }

    IEnumerator Burn()
    {
        while (building.BurningTimeLeft > 0)
        {
            Tint(Math.Min(1, building.BurningTimeLeft));
            yield return null;
        }
        Tint(1);
        SceneObject.SetSafeActive(false);
        m_burnCo = null;
    }

    /// <summary>The material is shared by the flames of all buildings.</summary>
    void Tint(float light)
    {
        foreach (var renderer in m_renderers) renderer.SharedMaterial?.Set(s_tint, new Color(light, light, light, light));
    }
}
