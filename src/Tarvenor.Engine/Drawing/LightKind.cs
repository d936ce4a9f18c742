namespace Tarvenor.Engine;

/// The sun's light falls the same way everywhere and casts shadows; a point light shines around its place.
public enum LightKind { Directional, Point }
