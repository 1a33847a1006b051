export { Box3, Matrix4, Quaternion, Ray, Sphere, Vector3 } from 'three';
