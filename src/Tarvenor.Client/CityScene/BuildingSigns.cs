using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Feedback;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.CityScene;

/// <summary>Builds the templates of the signs over buildings.</summary>
static class BuildingSigns
{
    /// <summary>Large enough to be noticed from the usual camera distance in a small window.</summary>
    const float CALL_SCALE = 2;
    /// <summary>From the usual camera, all buildings are farther away.</summary>
    const float NEARBY = 120;

    static readonly UiBuildingType[] s_takeOrders = [Sanctuary, Stronghold, Barracks, Hospital, Cage];
    /// <summary>Buildings whose models do not show that they are productive.</summary>
    static readonly UiBuildingType[] s_workUnseen = [TempleOfWar, TempleOfProtection, TempleOfWealth, Sanctuary, Stronghold];

    public static BuildingFeedbackData Build(SceneObject root)
    {
        var (call, glow) = (Call(root), Template("Glow", root));
        glow.Shine(Vector3.Zero, size: 1.4f, radius: 2);
        return root.Add<BuildingFeedbackData>(d =>
        {
            d.m_idle = [.. s_takeOrders.Select(type => new BuildingFeedbackData.FeedbackObject(type, call))];
            d.m_productive = [.. s_workUnseen.Select(type => new BuildingFeedbackData.FeedbackObject(type, glow))];
        });
    }

    static SceneObject Call(SceneObject root)
    {
        var call = Template("Call", root);
        call.Add<ShrinksNearby>(s => s.m_distance = NEARBY);
        var sign = new SceneObject("Sign", call);
        sign.Transform.LocalScale = new(CALL_SCALE);
        sign.Add<MeshFilter>(f => f.SharedMesh = BuiltIn.Load<Mesh>("models/city/call"));
        sign.Add<MeshRenderer>(r => (r.SharedMaterial, r.CastShadows) = (WorldMaterials.Lit, false));
        call.Add<BuildingFeedbackIdle>(i =>
        {
            i.m_targetObject = sign.Transform;
            i.m_rotateSpeed = 60;
            i.m_movementMax = new(0, 1.6f, 0);
            i.m_movementSpeed = 0.5f;
        });
        return call;
    }

    static SceneObject Template(string name, SceneObject root)
    {
        var template = new SceneObject(name, root);
        template.SetActive(false);
        return template;
    }
}
