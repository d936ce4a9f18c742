namespace Tarvenor.Engine;

/// The size limits of a rectangle along one axis.
readonly record struct Wish(float Min, float Preferred, float Flexible);
