using Tarvenor.CityScene.Environment;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Figures;

/// <summary>What the templates of all figures on the map are made of.</summary>
static class FigureParts
{
    const string SkinName = "Skin";

    /// <summary>Draws a skinned mesh on a child of the figure.</summary>
    public static SkinnedRenderer AddSkin(this SceneObject root, Mesh mesh, float scale)
    {
        var skin = new SceneObject(SkinName, root);
        skin.Transform.LocalScale = new(scale);
        var renderer = skin.Add<SkinnedRenderer>();
        renderer.SharedMesh = mesh;
        renderer.SharedMaterial = WorldMaterials.Figure;
        return renderer;
    }

    /// <summary>One state for each clip. The integer "AnimState" chooses among the three that loop; others are entered by name.</summary>
    /// <param name="addEvents">Adds what else happens during a clip.</param>
    public static AnimatorController Controller(string type, IEnumerable<FigureClip> clips, Func<FigureClip, PoseClip> load,
        Action<FigureClip, AnimationClip>? addEvents = null)
    {
        var controller = new AnimatorController(type);
        var states = Enum.GetValues<WmAnimationState>();
        foreach (var clip in clips)
        {
            bool loops = Enum.IsDefined((WmAnimationState)clip);
            var animation = load(clip).ToAnimation(clip.ToString(), SkinName, loops);
            addEvents?.Invoke(clip, animation);
            controller.Add(clip.ToString(), animation);
        }
        foreach (var to in states)
        {
            var chosen = When.Is(WmMonster.ANIMATION_STATE, (int)to);
            foreach (var from in states.Except([to])) controller.Go(from.ToString(), to.ToString(), chosen);
            if (clips.Contains(FigureClip.Hit)) controller.GoAtEnd(nameof(FigureClip.Hit), to.ToString(), 0, chosen);
        }
        return controller;
    }
}
