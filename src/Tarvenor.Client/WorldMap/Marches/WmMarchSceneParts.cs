/*
 * Builds the branch of the scene that draws marches: the view with its ribbon builder, its pools,
 * and the templates for markers and troops. Build makes the view and calls Troops for the figures'
 * template, which carries the fight with its sound and flashes.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Marches.Ribbons;

namespace Tarvenor.WorldMap.Marches;

/// <summary>Adds the view of marches to the world map's scene, with the templates of what travels.</summary>
static class WmMarchSceneParts
{
    /// <summary>Where blows meet, seen from the camera: before the target, in its plane.</summary>
    static readonly Vector3[] s_flashes = [new(0, 0.1f, -0.8f), new(-0.35f, 0.3f, -0.8f), new(0.38f, 0.22f, -0.8f)];

    public static void Build(SceneObject root, WmPoolMgr pools, WmMarkerLayer markers, Camera camera)
    {
        var marches = new SceneObject("Marches", root);
        marches.Add<WmMarchView>(view =>
        {
            view.m_marchGfxManager = marches.Add<WmMarchMesh>();
            view.m_poolMgr = pools;
            view.m_marker = WmMarkerTemplates.MarchMarker(markers);
            view.m_troops = Troops(marches, camera);
        });
    }

    static WmMarchTroops Troops(SceneObject parent, Camera camera)
    {
        var troops = new SceneObject("Troops", parent);
        // The template itself stays inactive, so that it is neither seen nor heard.
        troops.SetActive(false);
        var fight = new SceneObject("Fight", troops);
        // Has a switch of its own, because troops are shown long before they fight.
        fight.SetActive(false);
        fight.Transform.Rotation = camera.Transform.Rotation;       // the map's camera never turns
        fight.Ambience(GameTrack.Battle);
        fight.Add<WmAttackingUnit>(flashes =>
        {
            flashes.m_frameSeconds = 0.09f;
            // Two pictures and four gaps: at 0.09 seconds each, 0.18 of 0.54 seconds are lit.
            flashes.m_sprites = [Flash(0.6f), Flash(0.35f), null, null, null, null];
            flashes.m_spriteRenderers = [.. s_flashes.Select(at =>
            {
                var flash = new SceneObject("Flash", fight);
                flash.Transform.LocalPosition = at;
                // Only the first place has an X of exactly 0, so the middle flash alone is gold.
                return flash.Add<SpriteRenderer>(r => r.Color = at.X == 0 ? Theme.Gold400 : Color.White);
            })];
        });
        return troops.Add<WmMarchTroops>(t => t.m_fight = fight);
    }

    /// <param name="size">In tiles.</param>
    static Sprite? Flash(float size) =>
        BuiltIn.Load<Texture>("particles/hit") is { } star ? new Sprite(star) { Name = "Flash", PixelsPerUnit = star.Width / size } : null;
}
