/*
 * Moves the visitor ship by animating a single number, its angle around the island, which Place
 * turns into position, heading and size. The controller strings the clips together, and events in
 * the clips call Moor and Vanish on the VisitorShip. BuildShip puts the ship together with its
 * waiting crowd.
 */
using Tarvenor.CityScene.Environment;
using Tarvenor.Services.Sounds;

namespace Tarvenor.CityScene.Visitors;

/// <summary>The visitor ship's model and its route: along the river around the island, with a stop at the landing stage.</summary>
static class ShipVoyage
{
    public const string INCOMING = "incoming_ship_anim", MOORED = "ship_moored", LEAVING = "ship_leaving";

    const float APPROACH_SECONDS = 20, DEPARTURE_SECONDS = 12, WATER = -4.5f;
    /// <summary>Degrees around the island.</summary>
    const float START = -155, BERTH = -96, END = -45;
    /// <summary>The part of the route, in degrees, on which the ship appears or disappears by scaling.</summary>
    const float FADE = 8;
    const float RADIUS = 133;

    /// <summary>
    /// Moor is called at 19.9 s, while this clip is still playing and before the controller goes on
    /// to the moored state.
    /// </summary>
    public static readonly AnimationClip Approach = new AnimationClip("ship_incoming_anim", APPROACH_SECONDS)
        .Track<Transform>("", new(new(0, START, 0, 6), new(APPROACH_SECONDS, BERTH)), Place)
        .At<VisitorShip>(APPROACH_SECONDS - 0.1f, static ship => ship.Moor());

    public static readonly AnimationClip Departure = new AnimationClip("ship_leaving", DEPARTURE_SECONDS)
        .Track<Transform>("", new(new(0, BERTH), new(DEPARTURE_SECONDS, END, 7)), Place)
        .At<VisitorShip>(DEPARTURE_SECONDS, static ship => ship.Vanish());

    /// <summary>
    /// A constant track still calls Place, so a ship that starts out moored gets its position at
    /// the berth.
    /// </summary>
    static readonly AnimationClip s_moored = new AnimationClip("ship_moored", 1).Track<Transform>("", Curve.Constant(BERTH), Place);

    /// <summary>
    /// Static fields are initialised from top to bottom, so this has to stay below the three clips,
    /// or it would be given nulls.
    /// </summary>
    static readonly AnimatorController s_controller = new AnimatorController("Visitor ship")
        .Add(MOORED, s_moored)
        .Add(INCOMING, Approach)
        .Add(LEAVING, Departure, 1, static () => new StateMachineSoundPlayer { m_sounds = [new(GameSound.ShipLeaves, 0.1f)] })
        .GoAtEnd(INCOMING, MOORED);

    public static VisitorShip BuildShip(SceneObject parent)
    {
        var ship = new SceneObject("Visitor ship", parent);
        var hull = new SceneObject("Hull", ship);
        hull.Add<MeshFilter>(filter => filter.SharedMesh = BuiltIn.Load<Mesh>("models/city/visitor_ship"));
        hull.Add<MeshRenderer>(renderer =>
        {
            renderer.SharedMaterial = WorldMaterials.Lit;
            renderer.CastShadows = false;       // moving shadows are rendered anew in every frame
        });
        // The rocking sits on the hull because the clips write the transform of the ship above it.
        hull.Add<TransformWaterPertubation>(rocking => rocking.m_amplitude = 0.8f);
        var animator = ship.Add<Animator>(player => player.Controller = s_controller);
        // The crowd is a sibling of the ship, so it stays on land while the ship moves, and has to
        // be destroyed separately.
        var crowd = Welcome.Build(parent);
        return ship.Add<VisitorShip>(visitor =>
        {
            visitor.m_animator = animator;
            visitor.m_crowd = crowd;
        });
    }

    static void Place(Transform ship, float angle)
    {
        ship.LocalPosition = Ground.Polar(angle, RADIUS, WATER);
        ship.LocalAngles = new(0, angle + 90, 0);
        // The distance to the nearer end sets the size: at -151 degrees it is 4 / 8 = 0.5, and at
        // the berth it is cut to 1. The size never falls to zero.
        ship.LocalScale = new(Math.Clamp(Math.Min(angle - START, END - angle) / FADE, 0.01f, 1));
    }
}
