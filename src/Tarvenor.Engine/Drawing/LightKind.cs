namespace Tarvenor.Engine;

/// Only directional light (the sun) casts shadows.
public enum LightKind { Directional, Point }
