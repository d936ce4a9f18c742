// Stands in for a shader that the driver refuses: nothing is drawn.
#ifdef VERTEX
void main() { gl_Position = vec4(0.0, 0.0, 0.0, 1.0); }
#else
out vec4 result;
void main() { result = vec4(0.0); }
#endif
