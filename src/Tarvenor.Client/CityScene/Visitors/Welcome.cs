using Tarvenor.CityScene.Environment;
using Tarvenor.Core.Behaviours;
using Tarvenor.Frame.Options;

namespace Tarvenor.CityScene.Visitors;

/// <summary>Citizens on the landing stage who wave to the visitor ship while it is moored.</summary>
static class Welcome
{
    const int COUNT = 5;
    /// <summary>The landing stage: its direction from the palace, its boards, and where on them the citizens stand.</summary>
    const float ANGLE = -96, HEIGHT = -1.7f, FIRST = 116, DISTANCE = 2.3f, ASIDE = 0.5f;

    /// <summary>Returns an inactive object. The citizens appear when it is activated.</summary>
    public static SceneObject Build(SceneObject parent)
    {
        var crowd = new SceneObject("Welcome", parent);
        crowd.SetActive(false);
        for (int i = 0; i < COUNT; i++) Add(crowd, i);
        return crowd;
    }

    public static void Show(SceneObject crowd) => crowd.SetActive(TvQualitySettings.CurrentSetting.m_showCitizens);

    /// <summary>The citizens shrink away, and their object stays.</summary>
    public static void Dismiss(SceneObject crowd)
    {
        var citizens = new List<WavingCitizenSpawnBehaviour>();
        crowd.GetAllInChildren(citizens);
        foreach (var citizen in citizens) citizen.Enabled = false;
    }

    static void Add(SceneObject crowd, int number)
    {
        var o = new SceneObject("Citizen", crowd);
        o.Transform.LocalPosition = Ground.Polar(ANGLE + (number % 2 == 0 ? ASIDE : -ASIDE), FIRST + number * DISTANCE, HEIGHT);
        o.Transform.LocalAngles = new(0, ANGLE, 0);
        Citizens.AddLook(o, number);
        o.Add<TransformWaterPertubation>(sway => (sway.m_amplitude, sway.m_frequency) = (7, 5 + number * 0.6f));
        o.Add<WavingCitizenSpawnBehaviour>();
    }
}
